import { assets } from '../../foundation/assets/assets'
import { packagedPicture as picture } from '../../platform/packagedPicture'

/** The pictures of the app that lists, tabs and headers show. */
export function loadListPictures() {
  assets.internalAssets = {
    ...assets.internalAssets,
    notFoundIcon: picture(require('../../../assets/notFoundIcon.png')),
    sortIcon: picture(require('../../../assets/sortIcon.png')),
    sortIconWhite: picture(require('../../../assets/sortIconWhite.png')),
    didYouKnowStar: picture(require('../../../assets/stars.png')),
  }
}
