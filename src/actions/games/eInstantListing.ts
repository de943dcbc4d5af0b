import type { EInstantGame } from '../../core/models/games/EInstantGame'
import { EInstantInternalService } from '../../core/services/EInstantInternalService'
import { attempt } from '../../store/attempt'
import type { Thunk } from '../../store/types'
import {
  fetchNeoGames,
  fetchNeoGamesBonuses,
  fetchNeoJackPotGames,
  fetchPjpNames,
  fetchPublishedEInstantGames,
} from './homePage'

/** All digital instant games, with what the vendor knows of them. */
export const fetchEInstantListing = (onSuccess: (games: EInstantGame[]) => void) =>
  withVendorLists(fetchPublishedEInstantGames(true, undefined, 999, onSuccess))

/** A game by the vendor's number, as the catalogue has it; nothing where it has none. */
export const fetchEInstant = (
  gameId: string,
  onSuccess: (entry: EInstantGame | undefined) => void,
) =>
  withVendorLists(
    attempt(async () => {
      const filters = `gameId.equals=${encodeURIComponent(gameId)}`
      const entries = await EInstantInternalService.getGames({ filters })
      onSuccess(entries.find((entry) => String(entry.gameId) === gameId))
      return true
    }),
  )

/** The vendor's games are needed, too; his jackpots may be missing. */
const withVendorLists =
  (catalogueRequest: Thunk<Promise<boolean>>): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const hasVendorGames = getState().homePage.neoGames.length > 0
    const needed = Promise.all([
      dispatch(catalogueRequest),
      hasVendorGames || dispatch(fetchNeoGames()),
    ])
    await Promise.all([
      dispatch(fetchNeoJackPotGames()),
      dispatch(fetchNeoGamesBonuses()),
      dispatch(fetchPjpNames()),
    ])
    return (await needed).every(Boolean)
  }
