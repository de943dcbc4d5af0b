import type { RefreshControlProps } from 'react-native'
import { RefreshControl as PlatformControl } from '../platform/RefreshControl'
import type { AppTheme } from './theme/InternalTheme'
import { mvWithTheme } from './theme/useTheme'

/** Lets the player load a list anew. */
export const RefreshControl = mvWithTheme(function ThemedRefreshControl({
  theme: { isV3, colors },
  ...props
}: RefreshControlProps & { theme: AppTheme }) {
  const color = isV3 ? colors.secondary : colors.accent
  return <PlatformControl colors={[color]} tintColor={color} {...props} />
})
