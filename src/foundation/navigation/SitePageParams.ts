/** How a route opens a page of the lottery's site. */
export type SitePageParams = {
  /** The site's name for the page; without one, its address. */
  key?: string
  url?: string
  title?: string
  /** Extra headers of the requests, as JSON text. */
  headers?: string
  /** Shows buttons to go back and forward between the pages of the site. */
  showNavigation?: boolean
  /** A page that isn't on the site's list opens in the device's browser. */
  checkVESKWhiteList?: boolean
}
