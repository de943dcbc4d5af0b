import { useState } from 'react'
import {
  Image as PlatformImage,
  Pressable,
  View,
  type ImageProps,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { assets } from '../foundation/assets/assets'
import { fadeWhilePressed } from './fadeWhilePressed'

type Props = {
  /** The props of the platform's own image: source, size, how it fills its frame. */
  imageProps?: ImageProps
  style?: StyleProp<ViewStyle>
  onPress?: () => void
  defaultImage?: ImageSourcePropType
  accessibilityLabel?: string
}

/**
 * A picture. If it can't be loaded, a packaged one replaces it permanently, so pass another `key`
 * when reusing the component for another record.
 */
export function Image({
  imageProps,
  style,
  onPress,
  defaultImage = assets.internalAssets.noImage,
  accessibilityLabel,
}: Props) {
  const [hasFailed, setFailed] = useState(false)
  const picture = (
    <PlatformImage
      // Makes Android decode large pictures at the size they have on the screen.
      resizeMethod="resize"
      accessible
      accessibilityLabel={accessibilityLabel && `${accessibilityLabel}, label`}
      testID={accessibilityLabel}
      {...imageProps}
      {...(hasFailed
        ? { source: defaultImage, onError: undefined }
        : {
            onError: (event) => {
              imageProps?.onError?.(event)
              setFailed(true)
            },
          })}
    />
  )

  return onPress ? (
    <Pressable role="button" style={fadeWhilePressed(style)} onPress={onPress}>
      {picture}
    </Pressable>
  ) : (
    <View style={style}>{picture}</View>
  )
}
