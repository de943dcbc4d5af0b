import { useAppSelector } from '../../store/hooks'
import { WatchedPage } from './WatchedPage'

/** The preview of the activity or the reward in hand. */
export const PreviewVideoWebviewScreen = () => (
  <WatchedPage url={useAppSelector(({ loyalty }) => loyalty.videoUrl)} />
)
