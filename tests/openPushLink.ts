import type { Page } from 'playwright-core'

/** Follows the link of a push message while the app is open. */
export const openPushLink = (page: Page, link: string) =>
  page.evaluate(
    (detail) => void window.dispatchEvent(new CustomEvent('DeepLinkEvent', { detail })),
    link,
  )
