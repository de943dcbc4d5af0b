import {
  useNavigation,
  useNavigationState,
  useRoute,
  type RouteProp,
} from '@react-navigation/native'
import { useEffect, type ReactNode } from 'react'

type Target = { screen?: string; params?: object } | undefined

/**
 * Draws a page only while it is the chosen one of the tabs or the menu, so that every visit starts
 * at its first screen. What opens above it doesn't end a visit.
 */
export function WhileChosen({ children }: { children: ReactNode }) {
  const { key, params } = useRoute<RouteProp<Record<string, Target>>>()
  const navigation = useNavigation()
  const isChosen = useNavigationState(({ routes, index }) => routes[index]?.key === key)

  const isLed = Boolean(params?.screen ?? params?.params)

  useEffect(() => {
    // With its parameters kept, the page would begin where the last request led.
    if (!isChosen && isLed) navigation.setParams({ screen: undefined, params: undefined })
  }, [isChosen, isLed, navigation])

  return isChosen && children
}
