import type { OpenPageEntry } from '../../core/site/VeskPageService'

/** What the site's pages and the vendor ask the app to open. */
export type OpenPageRequest = { key?: unknown; customInfo?: unknown }

/** Where a request leads: to its own entry, else to the first of its key. */
export const GetOpenPageObject = (
  { key, customInfo }: OpenPageRequest,
  openPage: readonly OpenPageEntry[],
): OpenPageEntry | undefined =>
  openPage.find((entry) => entry.key === key && entry.customInfo === customInfo) ??
  openPage.find((entry) => entry.key === key)
