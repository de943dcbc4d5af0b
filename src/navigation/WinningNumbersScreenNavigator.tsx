import { useFocusEffect, useNavigation, type ParamListBase } from '@react-navigation/native'
import type { StackNavigationProp } from '@react-navigation/stack'
import { useCallback } from 'react'
import { NavigationUtil as RouteBuilders } from '../foundation/navigation/routeBuilders'

/** The menu's way to the buy tab, where the winning numbers are. */
export function WinningNumbersScreenNavigator() {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>()

  useFocusEffect(
    useCallback(() => {
      const { route, params } = RouteBuilders.getBuyTabScreen()
      navigation.navigate(route, params)
    }, [navigation]),
  )
  return null
}
