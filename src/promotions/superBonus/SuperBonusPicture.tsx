import { Image } from 'react-native'
import { assets } from '../../foundation/assets/assets'
import { deviceInfo } from '../../platform/device/deviceInfo'

const size = deviceInfo.isTablet ? { width: 90, height: 100 } : { width: 70, height: 80 }

export const SuperBonusPicture = () => (
  <Image source={assets.internalAssets.superBonusImg} resizeMode="contain" style={size} />
)
