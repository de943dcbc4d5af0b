import { registerRootComponent } from 'expo'
import { errorService } from './src/foundation/errorService'
import { drawWhileScrolling } from './src/platform/lists'
import { remoteConfig } from './src/platform/remoteConfig'
import { keepSplash } from './src/platform/splash'
import { App } from './src/shell/App'

keepSplash()
drawWhileScrolling()
// On its way before anything is drawn: the whole app waits for it.
remoteConfig.fetch().catch(errorService.log)
registerRootComponent(App)
