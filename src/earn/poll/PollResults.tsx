import { StyleSheet, View } from 'react-native'
import type { AnswerOption } from '../../core/models/loyalty/AnswerOption'
import type { PollReply } from '../../core/models/loyalty/Poll'
import { constants } from '../../foundation/config/constants'
import { unescapeHtml } from '../../foundation/text/unescapeHtml'
import { accentColor, accentContrast } from '../../ui/theme/accentColors'
import { primaryText } from '../../ui/theme/textColors'
import { useTheme } from '../../ui/theme/useTheme'
import { spacingVariables } from '../../ui/theme/variables'
import { countVotes, type Votes } from './countVotes'
import { paletteColor } from './paletteColor'
import { VoteBar } from './VoteBar'

type Props = {
  reply: PollReply
  options: readonly AnswerOption[]
}

/** How all players have voted. */
export function PollResults({ reply, options }: Props) {
  const { playersAnswerId } = reply
  const theme = useTheme()
  const { colors } = theme
  const onPrimary = theme.isV3 ? theme.colors.onPrimary : theme.colors.primaryContrast

  const colorsOf = ({ isOwn }: Votes, place: number) => {
    if (constants.POLL_MULTIPLE_COLORS) {
      return isOwn
        ? { color: colors.primary, borderColor: primaryText(theme) }
        : { color: paletteColor(place, playersAnswerId) }
    }
    return isOwn
      ? { color: colors.primary, contrast: onPrimary }
      : { color: accentColor(theme), contrast: accentContrast(theme) }
  }

  return (
    <View style={styles.column}>
      {countVotes(reply, options, playersAnswerId).map((votes, place) => (
        <VoteBar
          key={votes.id}
          text={`${votes.percentage}% ${unescapeHtml(votes.label)}`}
          percentage={votes.percentage}
          {...colorsOf(votes, place)}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ column: { gap: spacingVariables.vs1 } })
