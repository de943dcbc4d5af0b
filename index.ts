import { registerRootComponent } from 'expo'
import { keepSplash } from './src/platform/splash'
import { App } from './src/shell/App'

keepSplash()
registerRootComponent(App)
