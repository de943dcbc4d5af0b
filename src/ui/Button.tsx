import type { ComponentProps } from 'react'
import { Button as ToolkitButton } from 'react-native-paper'
import { buttonStyle } from './buttonStyle'
import { useTheme } from './theme/useTheme'

type ToolkitProps = ComponentProps<typeof ToolkitButton>

type Props = ToolkitProps & {
  /** The first two are filled, the last is a text alone. */
  size?: 'normal' | 'small' | 'text'
}

/** The toolkit's button in the theme's colours. */
export function Button({ size = 'normal', style, labelStyle, ...props }: Props) {
  const theme = useTheme()
  const { buttonColor, buttonContrast, disabledColor, disabledContrast } = theme.colors
  const look =
    size === 'text'
      ? { textColor: buttonColor }
      : { mode: 'contained' as const, buttonColor, textColor: buttonContrast }
  const isDimmed = props.disabled && size !== 'text'

  return (
    <ToolkitButton
      theme={theme}
      contentStyle={buttonStyle[`${size}Content`]}
      {...look}
      {...props}
      style={[
        buttonStyle[size],
        // The toolkit raises a disabled button above all others.
        props.disabled && { elevation: 0 },
        isDimmed && { backgroundColor: disabledColor },
        style,
      ]}
      labelStyle={[isDimmed && { color: disabledContrast }, labelStyle]}
    />
  )
}
