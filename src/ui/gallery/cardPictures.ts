import { assets } from '../../foundation/assets/assets'
import { packagedPicture as picture } from '../../platform/packagedPicture'

/** The pictures of the app that cards show. */
export function loadCardPictures() {
  assets.internalAssets = {
    ...assets.internalAssets,
    playIcon: picture(require('../../../assets/play-icon.png')),
    bonusImage: picture(require('../../../assets/bonus-ribbon.png')),
    bonusImageRounded: picture(require('../../../assets/bonus-ribbon-rounded.png')),
    comingSoonBanner: picture(require('../../../assets/coming-soon-bg.png')),
    promotionEndedBanner: picture(require('../../../assets/promotion-ended-bg.png')),
    endingSoonBanner: picture(require('../../../assets/ending-soon-bg.png')),
    noImageFeatured: picture(require('../../../assets/ImageNotFoundFeatured.png')),
    noImage: picture(require('../../../assets/ImageNotFound.png')),
    didYouKnowStar: picture(require('../../../assets/stars.png')),
    superBonusImg: picture(require('../../../assets/superBonusImg.png')),
  }
}
