import { Text, type TextProps } from 'react-native'

/** One line of text, in smaller letters where it would not fit. */
export const FittingText = (props: TextProps) => (
  <Text maxFontSizeMultiplier={1} {...props} numberOfLines={1} adjustsFontSizeToFit />
)
