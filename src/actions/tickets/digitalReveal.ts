import { InteractiveGameService } from '../../core/services/InteractiveGameService'
import { actions } from '../../store/slices/digitalReveal'
import type { Thunk } from '../../store/types'

// The small game that reveals what a ticket has won. `tokenKey` is that of the prize's token.

export const startGame = (tokenKey: string) =>
  tell(actions.START_GAME, () => InteractiveGameService.startGame(tokenKey))

export const endGame = (tokenKey: string) =>
  tell(actions.END_GAME, () => InteractiveGameService.endGame(tokenKey))

export const skipGame = (tokenKey: string) =>
  tell(actions.SKIP_GAME, () => InteractiveGameService.skipGame(tokenKey))

const tell =
  (type: (typeof actions)[keyof typeof actions], send: () => Promise<unknown>): Thunk =>
  (dispatch) => {
    // The slice holds the failure.
    dispatch({ type, payload: send() }).catch(() => {})
  }
