import type { AppTheme } from './InternalTheme'

export const accentColor = ({ isV3, colors }: AppTheme) => (isV3 ? colors.secondary : colors.accent)

/** The colour of what stands on the accent colour. */
export const accentContrast = ({ isV3, colors }: AppTheme) =>
  isV3 ? colors.onSecondary : colors.accentContrast
