import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { useStore } from 'react-redux'
import { resetSelectedReward, setSelectedReward } from '../../actions/rewards/rewards'
import { useAppSelector } from '../../store/hooks'
import type { RootState } from '../../store/types'
import { useLastClosed } from '../../ui/useLastClosed'

/**
 * The reward that a page is about. The store has only one selected reward for all pages: this one
 * selects its own again when it comes back into view, and forgets it when it closes.
 */
export function useRewardOfPage(rewardId: number | string = '', loadAgain?: () => void) {
  const id = String(rewardId)
  const store = useStore<RootState>()
  const selected = useAppSelector(({ loyalty }) => loyalty.selectedReward)
  const [reward, setReward] = useState(() => (String(selected?.id) === id ? selected : null))
  if (selected && selected !== reward && String(selected.id) === id) setReward(selected)

  const held = useRef(reward)
  useEffect(() => {
    held.current = reward
  }, [reward])

  useFocusEffect(
    useCallback(() => {
      const { soughtReward } = store.getState().loyalty
      if (!held.current || soughtReward === id) return
      store.dispatch(setSelectedReward(held.current))
      // The player's entries in its drawing are gone.
      loadAgain?.()
    }, [store, id, loadAgain]),
  )

  useLastClosed('reward', id, (closedId) => {
    if (store.getState().loyalty.soughtReward === closedId) store.dispatch(resetSelectedReward())
  })

  return reward ?? undefined
}
