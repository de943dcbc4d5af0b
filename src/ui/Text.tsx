import type { Ref } from 'react'
import { Text as NativeText, type TextInstance, type TextProps } from 'react-native'
import { typography, type Typography } from './typography'

type Props = TextProps & {
  /** The entry of the typography that the text is set in. */
  variant?: keyof Typography
  ref?: Ref<TextInstance>
}

/** Every text of the app. It keeps its size whatever text size the phone is set to. */
export const Text = ({ variant, style, ...props }: Props) => (
  <NativeText
    maxFontSizeMultiplier={1}
    {...props}
    style={variant ? [typography()[variant], style] : style}
  />
)
