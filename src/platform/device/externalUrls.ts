import { Linking } from 'react-native'

// Every phone can open these URLs, but `canOpenURL` says no: the manifest doesn't list them.
const commonScheme = /^(https?|mailto|tel):/i

// URLs may come from outside the app. These would run a script or show the phone's own files.
const unsafeScheme = /^\s*(javascript|data|file):/i

/** Whether an app on the device can open the URL. */
export async function canOpenExternally(url: string): Promise<boolean> {
  if (unsafeScheme.test(url)) return false
  return commonScheme.test(url) || Linking.canOpenURL(url).catch(() => false)
}

/** Opens the URL outside the app: in the browser, the dialer, the mail app or another one. */
export async function openExternally(url: string): Promise<void> {
  if (unsafeScheme.test(url)) throw new Error('No app can open this address')
  await Linking.openURL(url)
}
