import { Linking } from 'react-native'

// Every phone has apps for these, but tells so only to those that list them in their manifest.
const common = /^(https?|mailto|tel):/i

/** Whether some app on the device takes the address. */
export async function canOpen(url: string): Promise<boolean> {
  return common.test(url) || Linking.canOpenURL(url).catch(() => false)
}

/** Leaves the app for the browser, the dialler, the mail or another app. */
export async function open(url: string): Promise<void> {
  await Linking.openURL(url)
}
