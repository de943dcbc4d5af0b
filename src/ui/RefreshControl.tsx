import type { RefreshControlProps } from 'react-native'
import { RefreshControl as PlatformControl } from '../platform/views/RefreshControl'
import { accentColor } from './theme/accentColors'
import type { AppTheme } from './theme/InternalTheme'
import { mvWithTheme } from './theme/useTheme'

export const RefreshControl = mvWithTheme(function ThemedRefreshControl({
  theme,
  ...props
}: RefreshControlProps & { theme: AppTheme }) {
  const color = accentColor(theme)
  return <PlatformControl colors={[color]} tintColor={color} {...props} />
})
