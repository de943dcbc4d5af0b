import { styleUtils } from '../../ui/styleUtils'
import { useTheme } from '../../ui/theme/useTheme'

/** The colours for words about a ticket, some of which have other names in the third generation. */
export function useTicketColors() {
  const { colors, isV3 } = useTheme()
  const plain = isV3 ? colors.textPrimary : colors.text
  const onAccent = isV3 ? colors.onSecondary : colors.accentContrast
  return {
    plain,
    accent: isV3 ? colors.secondary : colors.accent,
    // Some clients' is as light as the dialog that it would stand on.
    accentContrast: styleUtils.getTextColor(colors.background, onAccent, plain).string(),
  }
}
