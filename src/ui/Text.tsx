import type { Ref } from 'react'
import { Text as NativeText, type TextInstance, type TextProps } from 'react-native'
import { FittingText } from '../platform/views/FittingText'
import { Announced } from './Announced'
import { textTones } from './theme/textColors'
import { useTheme } from './theme/useTheme'
import { typography, type Typography } from './typography'

type Props = TextProps & {
  /** The entry of the typography that the text is set in. */
  variant?: keyof Typography
  /** The theme's colour for the text. Without one it has the colour of the text around it. */
  tone?: keyof typeof textTones
  /** Takes one line, in smaller letters where it would not fit. */
  shrinksToFit?: boolean
  ref?: Ref<TextInstance>
}

/** Every text of the app. It keeps its size whatever text size the phone is set to. */
export function Text({ variant, tone, shrinksToFit, style, ...props }: Props) {
  const theme = useTheme()
  const PlatformText = shrinksToFit ? FittingText : NativeText
  const text = (
    <PlatformText
      maxFontSizeMultiplier={1}
      {...props}
      style={[variant && typography()[variant], tone && { color: textTones[tone](theme) }, style]}
    />
  )
  if (props.role !== 'alert') return text
  return (
    <>
      {text}
      <Announced text={props.children} />
    </>
  )
}
