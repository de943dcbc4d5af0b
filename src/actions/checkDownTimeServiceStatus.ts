import { DownTimeBannerService } from '../core/services/DownTimeBannerService'
import { RemoteConstants } from '../foundation/config/RemoteConstants'

/** At most one of the two fields is true. */
export type LoyaltyServiceStatus = { isLoyaltyGatewayDown: boolean; isLoyaltyServiceDown: boolean }

export const nothingDown: LoyaltyServiceStatus = {
  isLoyaltyGatewayDown: false,
  isLoyaltyServiceDown: false,
}

/** Asks the loyalty back end for its health, if the remote configuration enables that. */
export async function checkDownTimeServiceStatus(): Promise<LoyaltyServiceStatus> {
  await RemoteConstants.sync()
  if (!RemoteConstants.getValue('LOYALTY_DOWNTIME_BANNER')) return nothingDown

  const { status, error } = await DownTimeBannerService.getLoyaltyServiceStatus()
  // The app sets this message if the response has none of its own.
  const hasFailedWith = (code: number) =>
    !!error?.message?.includes(`Request failed with status code ${code}`)

  if (hasFailedWith(503)) return { ...nothingDown, isLoyaltyGatewayDown: true }
  return { ...nothingDown, isLoyaltyServiceDown: status === 'DOWN' || hasFailedWith(500) }
}
