import type { EInstantGame } from '../../core/models/games/EInstantGame'
import { mapGamesWithNeoGames } from '../../core/models/games/mapGamesWithNeoGames'
import { useAppSelector } from '../../store/hooks'

/** The games that the vendor offers too, with what he knows of them by now. */
export function useVendorGames(games: readonly EInstantGame[]) {
  const lists = useAppSelector(({ homePage }) => homePage.lastKnown)
  const bonuses = useAppSelector(({ homePage }) => homePage.neoGamesBonuses)

  return mapGamesWithNeoGames(
    games,
    lists.neoGames,
    bonuses,
    lists.neoJackPotGames,
    lists.pjps,
    lists.iwgJackpot,
  )
}
