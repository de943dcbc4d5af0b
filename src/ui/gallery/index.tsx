import { registerRootComponent } from 'expo'
import { assets } from '../../foundation/assets/assets'
import { constants } from '../../foundation/config/constants'
import { packagedPicture as picture } from '../../platform/storage/packagedPicture'
import { loadFonts } from '../loadFonts'
import { themeColors } from '../theme/clientPalettes'
import { SetAppTheme } from '../theme/InternalTheme'
import { updateTypographyStyle } from '../typography'
import { typographyStyle } from '../typographyStyle'
import { Gallery } from './Gallery'
import { usesMaterial3 } from './material3'

// Sets up what components need, as the app does when it starts. The client's palette is for
// Material 2.
constants.MD3 = usesMaterial3()
if (!constants.MD3) SetAppTheme(themeColors)
updateTypographyStyle(typographyStyle)
assets.internalAssets = {
  pointsEarnedImg: picture(require('../../../assets/earnPoints/pointsEarnedImg.png')),
  notFoundIcon: picture(require('../../../assets/notFoundIcon.png')),
  playIcon: picture(require('../../../assets/play-icon.png')),
  readMore: picture(require('../../../assets/readMore.png')),
  bonusImage: picture(require('../../../assets/bonus-ribbon.png')),
  bonusImageRounded: picture(require('../../../assets/bonus-ribbon-rounded.png')),
  superBonusImg: picture(require('../../../assets/superBonusImg.png')),
  hotBadge: picture(require('../../../assets/imageBadgeHotRight.png')),
  newBadge: picture(require('../../../assets/imageBadgeNew.png')),
  popularBadge: picture(require('../../../assets/imageBadgePopular.png')),
  noImage: picture(require('../../../assets/ImageNotFound.png')),
  noImageFeatured: picture(require('../../../assets/ImageNotFoundFeatured.png')),
  didYouKnowStar: picture(require('../../../assets/stars.png')),
  comingSoonBanner: picture(require('../../../assets/coming-soon-bg.png')),
  promotionEndedBanner: picture(require('../../../assets/promotion-ended-bg.png')),
  endingSoonBanner: picture(require('../../../assets/ending-soon-bg.png')),
  sortIcon: picture(require('../../../assets/sortIcon.png')),
  sortIconWhite: picture(require('../../../assets/sortIconWhite.png')),
}
void loadFonts().then(() => registerRootComponent(Gallery))
