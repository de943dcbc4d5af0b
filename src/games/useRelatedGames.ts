import { fetchRelatedGames } from '../actions/games/gameDetails'
import type { Game } from '../core/models/games/Game'
import { useAnswer } from './useAnswer'

/** The games that are related to one. */
export function useRelatedGames(gameId: number | string = '') {
  const { answer: games = [], loading } = useAnswer<Game[]>(
    (onSuccess) => fetchRelatedGames(gameId, onSuccess),
    String(gameId),
  )
  return { games, loading }
}
