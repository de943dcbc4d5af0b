import type { ScreenProps } from '../../foundation/navigation/ScreenProps'
import { useAppSelector } from '../../store/hooks'
import { WatchedPage } from './WatchedPage'

/** The preview of an activity or a reward: of the one in hand, unless another is named. */
export function PreviewVideoWebviewScreen({ route }: ScreenProps<{ url?: string }>) {
  const urlInHand = useAppSelector(({ loyalty }) => loyalty.videoUrl)
  return <WatchedPage url={route.params?.url ?? urlInHand} />
}
