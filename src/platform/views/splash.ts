import * as SplashScreen from 'expo-splash-screen'

/** Keeps the splash screen beyond the first view, which is empty until the app is set up. */
export function keepSplash() {
  void SplashScreen.preventAutoHideAsync()
}

export function hideSplash() {
  SplashScreen.hide()
}
