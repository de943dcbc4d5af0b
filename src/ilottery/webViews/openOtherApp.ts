import { openAddress } from '../../foundation/navigation/openAddress'

/** Starts the mail app or the dialler for a link that is meant for them; false for a page. */
export function openOtherApp(url: string): boolean {
  const isForOthers = /^(mailto|tel|sms):/i.test(url)
  if (isForOthers) void openAddress(url)
  return isForOthers
}
