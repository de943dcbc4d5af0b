import type { ViewStyle } from 'react-native'
import { spacingVariables } from '../../ui/theme/variables'

const regular: ViewStyle = {}

const footer: ViewStyle = {
  paddingVertical: spacingVariables.vs2,
  paddingHorizontal: spacingVariables.hs2,
  alignItems: 'center',
}

export const cardStyle = { regular, footer, rounded: { ...regular } }
