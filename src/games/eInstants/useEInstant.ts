import { fetchEInstant } from '../../actions/games/eInstantListing'
import type { EInstantGame } from '../../core/models/games/EInstantGame'
import { useOnReturnToApp } from '../../ui/returns/useOnReturnToApp'
import { useAnswer } from '../useAnswer'
import { useVendorGames } from './useVendorGames'

/** A digital instant game, with what the vendor knows of it by now. */
export function useEInstant(gameId: string) {
  const { answer: entry, loading } = useAnswer<EInstantGame | undefined>(
    (onSuccess) => fetchEInstant(gameId, onSuccess),
    gameId,
  )
  // The player may have played the game meanwhile, and the jackpots have grown.
  useOnReturnToApp(loading.reload)

  const [game] = useVendorGames(entry ? [entry] : [])
  return { game, loading }
}
