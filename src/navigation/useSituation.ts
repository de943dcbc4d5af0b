import { useAppContext } from '../foundation/config/AppContext'
import { useFeatures } from '../foundation/config/useFeature'
import { useAppSelector } from '../store/hooks'
import { isLoggedInToNeo } from '../store/slices/authentication'
import type { Situation } from './Route'

export function useSituation(): Situation {
  const features = useFeatures()
  const { enableFastPlay } = useAppContext()
  const isSignedIn = useAppSelector(isLoggedInToNeo)

  return {
    has: (feature) => features.includes(feature),
    hasFastPlay: !!enableFastPlay,
    isSignedIn,
  }
}
