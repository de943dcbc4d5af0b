import { getDefaultSiteHeaders } from '../../core/site/readSiteHeaders'
import type { SitePageParams } from '../../foundation/navigation/SitePageParams'

/** The extra headers of requests to the lottery's site, as JSON. */
export const headers = getDefaultSiteHeaders()

/** The parameters that pages of the lottery's site open with. */
export const sitePageParams: SitePageParams = { headers, showNavigation: true }
