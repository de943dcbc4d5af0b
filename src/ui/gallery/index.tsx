import { registerRootComponent } from 'expo'
import { assets } from '../../foundation/assets/assets'
import { packagedPicture } from '../../platform/packagedPicture'
import { loadFonts } from '../loadFonts'
import { themeColors } from '../theme/clientPalettes'
import { SetAppTheme } from '../theme/InternalTheme'
import { updateTypographyStyle } from '../typography'
import { typographyStyle } from '../typographyStyle'
import { Gallery } from './Gallery'

// What the app does at its start, as far as components need it.
SetAppTheme(themeColors)
updateTypographyStyle(typographyStyle)
assets.internalAssets = {
  pointsEarnedImg: packagedPicture(require('../../../assets/earnPoints/pointsEarnedImg.png')),
}
void loadFonts().then(() => registerRootComponent(Gallery))
