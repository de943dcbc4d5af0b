import type { Screens } from '../foundation/navigation/Screens'
import { DigitalRevealGameWebviewScreen } from './games/DigitalRevealGameWebviewScreen'
import { InteractiveGameWebviewScreen } from './games/InteractiveGameWebviewScreen'
import { InteractiveKenoWebviewScreen } from './keno/InteractiveKenoWebviewScreen'
import { BuyWebviewScreen } from './pages/BuyWebviewScreen'
import { CustomWebviewScreen } from './pages/CustomWebviewScreen'
import { DrawGameDetailScreen } from './pages/DrawGameDetailScreen'
import { NeoWidgetScreen } from './pages/NeoWidgetScreen'
import { VeskpageScreen } from './pages/VeskpageScreen'
import { WebViewScreen } from './webViews/WebViewScreen'

export const screens = {
  BuyWebviewScreen: () => BuyWebviewScreen,
  CustomWebviewScreen: () => CustomWebviewScreen,
  DigitalRevealGameWebviewScreen: () => DigitalRevealGameWebviewScreen,
  DrawGameDetailScreen: () => DrawGameDetailScreen,
  InteractiveGameWebviewScreen: () => InteractiveGameWebviewScreen,
  InteractiveKenoWebviewScreen: () => InteractiveKenoWebviewScreen,
  NeoWidgetScreen: () => NeoWidgetScreen,
  VeskpageScreen: () => VeskpageScreen,
  WebViewScreen: () => WebViewScreen,
} satisfies Screens
