import { Image, type ImageSourcePropType } from 'react-native'

/** Returns the URL of a packaged picture. */
export function getAssetUrl(image: ImageSourcePropType): string {
  return Image.resolveAssetSource(image)?.uri ?? ''
}
