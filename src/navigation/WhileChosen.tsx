import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native'
import { useEffect, type ReactNode } from 'react'

/**
 * Draws a page only while it is the chosen one of the tabs or the menu, so that every visit starts
 * at its first screen. What opens above it doesn't end a visit.
 */
export function WhileChosen({ children }: { children: ReactNode }) {
  const { key } = useRoute()
  const navigation = useNavigation()
  const isChosen = useNavigationState(({ routes, index }) => routes[index]?.key === key)

  useEffect(() => {
    // With its parameters kept, the page would begin where the last request led.
    if (!isChosen) navigation.setParams({ screen: undefined, params: undefined })
  }, [isChosen, navigation])

  return isChosen && children
}
