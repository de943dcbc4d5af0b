import { GetVeskPageUrl } from '../../core/site/GetVeskPageUrl'
import { siteOrigin } from '../../core/site/trustedPages'
import { constants } from '../../foundation/config/constants'
import { deviceInfo } from '../../platform/device/deviceInfo'
import { rawHttp } from '../../platform/http/http'

/** A token, or the code of the reason why there is none. */
type SiteAnswer = { token: string } | { errorCode: string }

type Body = { status?: string; token?: string; errorCode?: string }

/** Signs in at the lottery's site. Rejects when the site can't say yes or no. */
export async function signInAtSite(username: string, password: string): Promise<SiteAnswer> {
  if (!siteOrigin()) throw new Error('The address of the site is not safe for a password.')

  const { os, appVersion, buildNumber } = deviceInfo
  const headers = {
    Accept: 'application/json',
    'Content-Type': 'application/json',
    'X-API-KEY': constants.SSO_LOGIN_API_KEY ?? '',
    'X-App-ID': `${os}-${appVersion}.${buildNumber}`,
  }
  const body = await rawHttp
    .post(`${GetVeskPageUrl('/')}api/v1/login`, { username, password }, { headers })
    .then(({ data }) => data, refusalOf)

  const { status, token, errorCode } = (body ?? {}) as Body
  if (token && status !== 'error') return { token }
  if (errorCode) return { errorCode }
  throw new Error('The site gave neither a token nor a reason.')
}

/** The site refuses with a status below 500, and says why. */
function refusalOf(error: { status?: number; body?: unknown }) {
  if (!error.status || error.status >= 500) throw error
  return error.body
}
