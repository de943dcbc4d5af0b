import { getHighEmphasis, getMediumEmphasis } from './emphasis'
import type { AppTheme } from './InternalTheme'

// The third generation has a colour for each; the second thins out the one that it has.

export const primaryText = ({ isV3, colors }: AppTheme) =>
  isV3 ? colors.textPrimary : getHighEmphasis(colors.text)

export const secondaryText = ({ isV3, colors }: AppTheme) =>
  isV3 ? colors.textSecondary : getMediumEmphasis(colors.text)
