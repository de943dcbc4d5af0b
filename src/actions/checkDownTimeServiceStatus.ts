import { DownTimeBannerService } from '../core/services/DownTimeBannerService'
import { RemoteConstants } from '../foundation/config/RemoteConstants'

/** At most one of the two fields is true. */
export type LoyaltyServiceStatus = { isLoyaltyGatewayDown: boolean; isLoyaltyServiceDown: boolean }

export const nothingDown: LoyaltyServiceStatus = {
  isLoyaltyGatewayDown: false,
  isLoyaltyServiceDown: false,
}

/** Asks the loyalty platform for its health, when the lottery has switched that on. */
export async function checkDownTimeServiceStatus(): Promise<LoyaltyServiceStatus> {
  await RemoteConstants.sync()
  if (!RemoteConstants.getValue('LOYALTY_DOWNTIME_BANNER')) return nothingDown

  const { status, error } = await DownTimeBannerService.getLoyaltyServiceStatus()
  // A failure has this message only where the platform sends no words of its own.
  const hasFailedWith = (code: number) =>
    !!error?.message?.includes(`Request failed with status code ${code}`)

  if (hasFailedWith(503)) return { ...nothingDown, isLoyaltyGatewayDown: true }
  return { ...nothingDown, isLoyaltyServiceDown: status === 'DOWN' || hasFailedWith(500) }
}
