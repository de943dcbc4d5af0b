import { useNavigation } from '@react-navigation/native'
import { useAppSelector } from '../../store/hooks'
import { isLoggedIn } from '../../store/slices/authentication'
import { useOnFocus } from '../../ui/returns/useOnFocus'

/** Closes a page that is of no use to a signed-out player, for a sign-in that leads back to it. */
export function usePlayersOnly(signIn: () => void) {
  const navigation = useNavigation()
  const isSignedIn = useAppSelector(isLoggedIn)

  useOnFocus(() => {
    if (isSignedIn) return
    navigation.goBack()
    signIn()
  })
}
