import { assets } from '../../../foundation/assets/assets'

export const getSuperBonusImage = (iconTheme?: string) =>
  iconTheme === 'secondary'
    ? assets.internalAssets.claimItAllSecondary
    : assets.internalAssets.collectTicketImg
