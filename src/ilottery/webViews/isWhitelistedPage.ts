import { isSitePage } from '../../core/site/trustedPages'

/** Returns whether a URL is a page of the lottery's site that may be shown inside the app. */
export function isWhitelistedPage(url: string, pages: readonly string[]): boolean {
  const lowerCaseUrl = url.toLowerCase()
  // Skips empty names, which would match every URL.
  return isSitePage(url) && pages.some((name) => name && lowerCaseUrl.endsWith(name.toLowerCase()))
}
