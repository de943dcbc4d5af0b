import { API } from '../../foundation/http/API'
import type { ApiRejection } from '../../foundation/http/BaseAPI'

export type LoyaltyHealth = { status?: 'UP' | 'DOWN'; error?: ApiRejection }

export const DownTimeBannerService = {
  /** Never rejects: a failure comes back as `error`. */
  getLoyaltyServiceStatus: (): Promise<LoyaltyHealth> =>
    API.get<LoyaltyHealth | undefined>({ url: '/loyalty/management/health' }).then(
      (health) => health ?? {},
      (error: ApiRejection) => ({ error }),
    ),
}
