import type { ComponentProps } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { CustomIcon } from '../icons/CustomIcon'
import { useTheme } from '../theme/useTheme'
import { Touchable } from '../Touchable'
import { headerStyle } from './headerStyle'

/** What a part of a header is called, by screen readers and by tests. */
export type Labels = { accessibilityLabel?: string; testID?: string }

type Props = Labels &
  Pick<ComponentProps<typeof Touchable>, 'accessibilityValue'> & {
    icon: string
    iconLabels?: Labels
    style?: StyleProp<ViewStyle>
    onPress: () => void
  }

/** An icon to press in a header. */
export function HeaderButton({ icon, iconLabels, style, ...button }: Props) {
  const { headerButtonIcon, headerLeft } = headerStyle
  const { roundness: borderRadius } = useTheme()
  return (
    <Touchable
      role="button"
      size={headerButtonIcon.size}
      testID={button.accessibilityLabel}
      {...button}
      style={[headerLeft, { borderRadius }, style]}
    >
      <CustomIcon {...iconLabels} {...headerButtonIcon} name={icon} />
    </Touchable>
  )
}
