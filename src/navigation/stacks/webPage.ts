import { headersOfBuild } from '../../core/site/siteHeaders'
import type { SitePageParams } from '../../foundation/navigation/SitePageParams'

/** The extra headers of requests to the lottery's site, as JSON text. */
export const headers = headersOfBuild()

/** What a page of the lottery's site opens with. */
export const webPage: SitePageParams = { headers, showNavigation: true }
