import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native'
import { useEffect, type ReactNode } from 'react'

/**
 * Renders a page only while it is selected in the tabs or the menu, so that every visit starts at
 * its first screen. Pages that open above it don't end the visit.
 */
export function WhileSelected({ children }: { children: ReactNode }) {
  const { key } = useRoute()
  const navigation = useNavigation()
  const isSelected = useNavigationState(({ routes, index }) => routes[index]?.key === key)

  useEffect(() => {
    // Forgets the requested screen, which the next visit would otherwise open again.
    if (!isSelected) navigation.setParams({ screen: undefined, params: undefined })
  }, [isSelected, navigation])

  return isSelected && children
}
