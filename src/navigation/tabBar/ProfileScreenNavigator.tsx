import { useFocusEffect, useNavigation, type ParamListBase } from '@react-navigation/native'
import type { StackNavigationProp } from '@react-navigation/stack'
import { useCallback } from 'react'
import { useAppSelector } from '../../store/hooks'
import { isLoggedInToNeo } from '../../store/slices/authentication'

/** Redirects guests to the sign-in page, and signed-in players to their account. */
export function ProfileScreenNavigator() {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>()
  const isSignedIn = useAppSelector(isLoggedInToNeo)

  useFocusEffect(
    useCallback(() => {
      if (isSignedIn) navigation.replace('ProfileScreen')
      else navigation.navigate('Login')
    }, [navigation, isSignedIn]),
  )
  return null
}
