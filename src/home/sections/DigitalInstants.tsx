import { useFeaturedEInstants } from '../../games/eInstants/useVendorGames'
import { EInstantGamesSection } from '../../games/sections/EInstantGamesSection'

/** The digital instant games, the featured ones first. */
export const DigitalInstants = () => (
  <EInstantGamesSection eGames={useFeaturedEInstants()} showFreePlay />
)
