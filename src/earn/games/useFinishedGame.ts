import { useState } from 'react'
import { useStore } from 'react-redux'
import {
  fetchGamePoints,
  getPlayForPointsActivity,
  updateGame,
} from '../../actions/interactiveGames'
import type { Dispatch, RootState } from '../../store/types'
import type { ActivityPageState } from '../activity/useActivityPage'

/** Reports the game that the player has finished, and then finds out what it has earned. */
export function useFinishedGame({ activity, refresh, tellFailure }: ActivityPageState) {
  const store = useStore<RootState>()
  const dispatch: Dispatch = store.dispatch
  const [isFinishing, setFinishing] = useState(false)

  const report = async (gameId: number) => {
    if (await dispatch(updateGame(gameId))) return
    await tellFailure('Error awarding points.')
    if (!(await dispatch(updateGame(gameId)))) await tellFailure('Error awarding points.')
  }

  const finishGame = async () => {
    setFinishing(true)
    const { id } = store.getState().interactiveGames.gameConfig
    if (id !== undefined) await report(id)

    await dispatch(fetchGamePoints())
    await refresh()
    await dispatch(getPlayForPointsActivity(activity?.extra_data ?? {}))
    setFinishing(false)
  }
  return { isFinishing, finishGame }
}
