import type { ImageSourcePropType } from 'react-native'

/** A picture of the app's package, in the file that suits the screen's density. */
export const packagedPicture = (picture: ImageSourcePropType): ImageSourcePropType => picture
