import { HomePage } from './HomePage'
import { useWayIn } from './useWayIn'

/** The home page, for whoever has nothing else to see before. */
export const HomeScreen = () => useWayIn() && <HomePage />
