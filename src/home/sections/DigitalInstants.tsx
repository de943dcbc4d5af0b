import { gamesFeaturedFirst } from '../../core/models/games/eInstantSorting'
import { useVendorGames } from '../../games/eInstants/useVendorGames'
import { EInstantGamesSection } from '../../games/sections/EInstantGamesSection'
import { useAppSelector } from '../../store/hooks'

/** The digital instant games, the featured ones first. */
export function DigitalInstants() {
  const games = useAppSelector(({ homePage }) => homePage.lastKnown.eInstantGames)
  return <EInstantGamesSection eGames={useVendorGames(gamesFeaturedFirst(games))} showFreePlay />
}
