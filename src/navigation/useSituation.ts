import { useAppContext } from '../foundation/config/AppContext'
import { useAppSelector } from '../store/hooks'
import { isLoggedInToNeo } from '../store/slices/authentication'
import type { Situation } from './Route'

export function useSituation(): Situation {
  const { authorizedFlags, enableFastPlay } = useAppContext()
  const isSignedIn = useAppSelector(isLoggedInToNeo)

  return {
    has: (feature) => !!authorizedFlags?.includes(feature),
    hasFastPlay: !!enableFastPlay,
    isSignedIn,
  }
}
