import { registerRootComponent } from 'expo'
import { NavigationUtil } from '../foundation/navigation/NavigationUtil'
import { App } from '../shell/App'
import { glyphCodes } from '../ui/icons/glyphCodes'
import { showPlaceholders } from './showPlaceholders'

const routesPage = { ...NavigationUtil, glyphCodes }

/** How a browser walk opens routes, and knows the buttons of their headers. */
export type RoutesPage = typeof routesPage

showPlaceholders()
Object.assign(globalThis, { routesPage })
registerRootComponent(App)
