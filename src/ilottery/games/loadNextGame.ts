import { getGameConfig, updateGame } from '../../actions/interactiveGames'
import type { InteractiveGame } from '../../core/models/games/InteractiveGame'
import type { Thunk } from '../../store/types'

/** Tells that the game was played, and loads another one, just for fun; else the last one stays. */
export const loadNextGame =
  (): Thunk<Promise<InteractiveGame | undefined>> => async (dispatch, getState) => {
    const { interactiveGames, loyalty } = getState()
    const played = interactiveGames.gameConfig
    if (played.id !== undefined) void dispatch(updateGame(played.id))

    const { selectedActivity } = loyalty
    if (selectedActivity) await dispatch(getGameConfig(selectedActivity.extra_data ?? {}, 'fun'))

    const next = getState().interactiveGames.gameConfig
    return next.id === undefined ? undefined : next
  }
