import { useMemo } from 'react'
import type { EInstantGame } from '../../core/models/games/EInstantGame'
import { gamesFeaturedFirst } from '../../core/models/games/eInstantSorting'
import { mapGamesWithNeoGames } from '../../core/models/games/mapGamesWithNeoGames'
import { useAppSelector } from '../../store/hooks'

/** The games that the vendor offers too, with what he knows of them by now. */
export function useVendorGames(games: readonly EInstantGame[]) {
  const lists = useAppSelector(({ homePage }) => homePage.lastKnown)
  const bonuses = useAppSelector(({ homePage }) => homePage.neoGamesBonuses)

  return useMemo(
    () =>
      mapGamesWithNeoGames(
        games,
        lists.neoGames,
        bonuses,
        lists.neoJackPotGames,
        lists.pjps,
        lists.iwgJackpot,
      ),
    [games, lists, bonuses],
  )
}

/** The games of the home screen and of the games tab, the featured ones first. */
export function useFeaturedEInstants() {
  const games = useAppSelector(({ homePage }) => homePage.lastKnown.eInstantGames)
  return useVendorGames(useMemo(() => gamesFeaturedFirst(games), [games]))
}
