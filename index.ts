import { registerRootComponent } from 'expo'
import { errorService } from './src/foundation/errorService'
import { remoteConfig } from './src/platform/remoteConfig'
import { keepSplash } from './src/platform/splash'
import { App } from './src/shell/App'

keepSplash()
// On its way before anything is drawn: the whole app waits for it.
remoteConfig.fetch().catch(errorService.log)
registerRootComponent(App)
