import { TransitionSpecs } from '@react-navigation/stack'
import { registerRootComponent } from 'expo'
import { NavigationUtil } from '../foundation/navigation/NavigationUtil'
import { App } from '../shell/App'
import { glyphCodes } from '../ui/icons/glyphCodes'
import { showPlaceholders } from './showPlaceholders'

const routesPage = { ...NavigationUtil, glyphCodes }

/** How a browser walk opens routes, and knows the buttons of their headers. */
export type RoutesPage = typeof routesPage

showPlaceholders()

// Pages are in their place at once, so that many can open one after the other.
for (const spec of Object.values(TransitionSpecs)) {
  Object.assign(spec, { animation: 'timing', config: { duration: 0 } })
}

Object.assign(globalThis, { routesPage })
registerRootComponent(App)
