import { useState } from 'react'
import { useStore } from 'react-redux'
import {
  fetchGamePoints,
  getPlayForPointsActivity,
  reportGame,
  signInForGame,
  type WaitingGame,
} from '../../actions/interactiveGames'
import { playerOf } from '../../store/playerOf'
import type { Dispatch, RootState } from '../../store/types'
import type { ActivityPageState } from '../activity/useActivityPage'

/** Reports the game that the player has finished, and then finds out what it has earned. */
export function useFinishedGame(page: ActivityPageState) {
  const { activity, refresh, tellFailure, tellSessionEnded } = page
  const store = useStore<RootState>()
  const dispatch: Dispatch = store.dispatch
  const [isFinishing, setFinishing] = useState(false)

  /** Answers whether the player stays: after the end of a session he has to sign in first. */
  const report = async (game: WaitingGame) => {
    const player = playerOf(store.getState())
    let { failure } = await dispatch(reportGame(game))
    if (failure && failure.status !== 401) {
      await tellFailure('Error awarding points.')
      // What fails once more has been told.
      failure = (await dispatch(reportGame(game))).failure
    }
    if (failure?.status !== 401) return true

    await tellSessionEnded()
    dispatch(signInForGame(activity?.id, { id: game.id, player }))
    return false
  }

  const finishGame = async (waitingGame?: WaitingGame) => {
    setFinishing(true)
    if (await report(waitingGame ?? store.getState().interactiveGames.gameConfig)) {
      await dispatch(fetchGamePoints())
      await refresh()
      await dispatch(getPlayForPointsActivity(activity?.extra_data ?? {}))
    }
    setFinishing(false)
  }
  return { isFinishing, finishGame }
}
