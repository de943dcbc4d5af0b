import { Linking } from 'react-native'

// Every phone has apps for these, but tells so only to those that list them in their manifest.
const common = /^(https?|mailto|tel):/i

// Texts from outside hold addresses; these would run a script or show the phone's own files.
const refused = /^\s*(javascript|data|file):/i

/** Whether some app on the device takes the address. */
export async function canOpen(url: string): Promise<boolean> {
  if (refused.test(url)) return false
  return common.test(url) || Linking.canOpenURL(url).catch(() => false)
}

/** Leaves the app for the browser, the dialler, the mail or another app. */
export async function open(url: string): Promise<void> {
  if (refused.test(url)) throw new Error('No app takes this address')
  await Linking.openURL(url)
}
