import type { ImageSourcePropType } from 'react-native'

/** Returns the file of a packaged picture that fits the screen's density. */
export const packagedPicture = (picture: ImageSourcePropType): ImageSourcePropType => picture
