import type { Screens } from '../foundation/navigation/Screens'
import { LoginScreen } from './native/LoginScreen'
import { LoginRegisterWebviewScreen } from './web/LoginRegisterWebviewScreen'
import { LoginWebviewScreen } from './web/LoginWebviewScreen'
import { PreSignInWebViewScreen } from './web/PreSignInWebViewScreen'

export const screens = {
  LoginRegisterWebviewScreen: () => LoginRegisterWebviewScreen,
  LoginScreen: () => LoginScreen,
  LoginWebviewScreen: () => LoginWebviewScreen,
  PreSignInWebViewScreen: () => PreSignInWebViewScreen,
} satisfies Screens
