import { RemoteConstants } from '../../foundation/config/RemoteConstants'

const loopbackHosts = ['localhost', '127.0.0.1', '[::1]']

/**
 * Whether an address is a page of the lottery's site that may be shown inside the app. Pages there
 * share the app's cookies and can sign the player in and out, so the name alone is not enough.
 */
export function isWhitelistedPage(address: string, pages: readonly string[]): boolean {
  const page = parse(address)
  if (!page || page.host !== parse(RemoteConstants.getValue('VESK_BASE_URL'))?.host) return false

  const isSafe =
    page.protocol === 'https:' ||
    (page.protocol === 'http:' && loopbackHosts.includes(page.hostname))
  const text = address.toLowerCase()
  // Every address ends with an empty name.
  return isSafe && pages.some((name) => !!name && text.endsWith(name.toLowerCase()))
}

function parse(address = '') {
  try {
    return new URL(address)
  } catch {
    return undefined
  }
}
