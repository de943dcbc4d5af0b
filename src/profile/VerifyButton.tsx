import { setRoute } from '../actions/signIn/destination'
import { useHasRoute } from '../foundation/navigation/PlayerRoutes'
import { i18n } from '../foundation/strings/i18n'
import { useAppDispatch } from '../store/hooks'
import { Button } from '../ui/Button'

type Props = { isBusy: boolean; onOpen: (route: string) => void }

/** Opens the page that verifies the player's identity and then returns to the profile. */
export function VerifyButton({ isBusy, onOpen }: Props) {
  const dispatch = useAppDispatch()
  const hasRoute = useHasRoute()
  if (!hasRoute('IdVerification')) return null

  const verify = () => {
    dispatch(setRoute('ProfileScreen'))
    onOpen('IdVerification')
  }
  return (
    <Button size="text" busy={isBusy} onPress={verify}>
      {i18n.t('profile.verify')}
    </Button>
  )
}
