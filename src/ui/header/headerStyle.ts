import { StyleSheet } from 'react-native'
import { spacingVariables } from '../theme/variables'

export const headerStyle = StyleSheet.create({
  headerLeft: { marginHorizontal: spacingVariables.hs2 },
  headerRightButton: { marginHorizontal: spacingVariables.hs2 },
  header: { elevation: 0, boxShadow: 'none', borderBottomColor: 'transparent' },
  linearGradient: {},
  container: {},
})
