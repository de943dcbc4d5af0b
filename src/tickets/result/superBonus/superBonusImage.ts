import { assets } from '../../../foundation/assets/assets'

/** The picture of a Super Bonus, which its theme may change. */
export const superBonusImage = (iconTheme?: string) =>
  iconTheme === 'secondary'
    ? assets.internalAssets.claimItAllSecondary
    : assets.internalAssets.collectTicketImg
