import { registerRootComponent } from 'expo'
import { NavigationUtil } from '../foundation/navigation/NavigationUtil'
import { App } from '../shell/App'
import { showPlaceholders } from './showPlaceholders'

/** How a browser walk opens a small game without the ticket or the activity that leads to it. */
export type GamesPage = typeof NavigationUtil

showPlaceholders({
  except: [
    'DigitalRevealGameWebviewScreen',
    'InteractiveGameWebviewScreen',
    'InteractiveKenoWebviewScreen',
  ],
})
Object.assign(globalThis, { gamesPage: NavigationUtil })
registerRootComponent(App)
