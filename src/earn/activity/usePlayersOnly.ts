import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useAppSelector } from '../../store/hooks'
import { isLoggedIn } from '../../store/slices/authentication'

/** Closes a page that is of no use to a signed-out player, for a sign-in that leads back to it. */
export function usePlayersOnly(signIn: () => void) {
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const isSignedIn = useAppSelector(isLoggedIn)

  const begin = useEffectEvent(() => {
    if (isSignedIn) return
    navigation.goBack()
    signIn()
  })
  useEffect(() => {
    if (isFocused) begin()
  }, [isFocused])
}
