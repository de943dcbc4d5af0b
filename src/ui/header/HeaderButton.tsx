import { CustomIcon } from '../icons/CustomIcon'
import { useTheme } from '../theme/useTheme'
import { sizeVariables } from '../theme/variables'
import { Touchable } from '../Touchable'
import { headerStyle } from './headerStyle'

type Props = {
  icon: string
  accessibilityLabel?: string
  testID?: string
  onPress: () => void
}

/** A glyph to press in a header. */
export function HeaderButton({ icon, accessibilityLabel, testID, onPress }: Props) {
  const { colors } = useTheme()
  return (
    <Touchable
      role="button"
      size={sizeVariables.iconSizeDefault}
      accessibilityLabel={accessibilityLabel}
      testID={testID ?? accessibilityLabel}
      style={headerStyle.headerLeft}
      onPress={onPress}
    >
      <CustomIcon name={icon} color={colors.headerTextColor} />
    </Touchable>
  )
}
