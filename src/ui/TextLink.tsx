import type { ComponentProps } from 'react'
import { Text } from './Text'
import { useTheme } from './theme/useTheme'

type Props = ComponentProps<typeof Text> & { onPress: () => void }

/** Words within a text that lead somewhere. */
export function TextLink({ style, onPress, ...props }: Props) {
  const { colors } = useTheme()
  return (
    <Text
      role="link"
      {...reachedByKeyboard}
      {...props}
      // In some palettes the colour is close to that of the text.
      style={[{ color: colors.buttonColor, textDecorationLine: 'underline' }, style]}
      onPress={onPress}
    />
  )
}

// Browsers do both by themselves only for links that have an address.
const reachedByKeyboard = {
  tabIndex: 0,
  onKeyDown: (event: React.KeyboardEvent<HTMLElement>) => {
    if (event.key === 'Enter') event.currentTarget.click()
  },
}
