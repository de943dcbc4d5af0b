import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { constants } from '../../foundation/config/constants'
import { useAppSelector } from '../../store/hooks'
import { Button } from '../../ui/Button'

type Props = {
  title: string
  onPress: () => void
  /** Offers the older history whatever the build says. */
  showButton?: boolean
  customStyle?: StyleProp<ViewStyle>
}

/** Leads players whose account comes from the lottery's earlier system to what they did there. */
export function PastHistoryButton({ title, onPress, showButton, customStyle }: Props) {
  const isMigratedUser = useAppSelector(
    ({ authentication }) =>
      authentication.account?.additionalInfo?.['neo-games']?.isMigrated === '1',
  )
  if (!isMigratedUser || !(constants.SHOW_PAST_HISTORY_BUTTON || showButton)) return null
  return (
    <Button size="text" style={[styles.button, customStyle]} onPress={onPress}>
      {title}
    </Button>
  )
}

// The button's room for a finger would reach beyond the page, which could be moved by as much.
const styles = StyleSheet.create({ button: { margin: 5 } })
