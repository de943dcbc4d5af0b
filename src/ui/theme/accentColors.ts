import type { AppTheme } from './InternalTheme'

export const accentColor = ({ isV3, colors }: AppTheme) => (isV3 ? colors.secondary : colors.accent)

/** For what stands on the accent colour. */
export const accentContrast = ({ isV3, colors }: AppTheme) =>
  isV3 ? colors.onSecondary : colors.accentContrast
