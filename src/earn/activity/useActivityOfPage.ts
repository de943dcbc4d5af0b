import { useFocusEffect, useRoute } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { useStore } from 'react-redux'
import { resetSelectedActivity, setSelectedUserActivity } from '../../actions/activities/activities'
import { useAppSelector } from '../../store/hooks'
import type { RootState } from '../../store/types'
import { useLastClosed } from '../../ui/useLastClosed'

/**
 * The activity that a page was opened with, by its id or else selected, unless what it shows belongs
 * to another one. The store has only one selected activity for all pages: this one selects its own
 * again when it comes back into view, and forgets it when it closes.
 */
export function useActivityOfPage(ownerId?: number | string) {
  const store = useStore<RootState>()
  const { activityId } = (useRoute().params ?? {}) as { activityId?: number | string }
  const selected = useAppSelector(({ loyalty }) => loyalty.selectedActivity)
  const [first] = useState(selected)
  // Whoever comes back from a game, say, brings other parameters along.
  const [givenId, setGivenId] = useState(activityId ?? first?.id ?? '')
  if (activityId !== undefined && activityId !== givenId) setGivenId(activityId)
  const openedId = String(activityId ?? givenId)
  // Stays while what belongs to it is loaded anew.
  const [owner, setOwner] = useState(ownerId)
  if (ownerId !== undefined && ownerId !== owner) setOwner(ownerId)
  const id = String(owner ?? openedId)

  const [activity, setActivity] = useState(first)
  if (selected && selected !== activity && String(selected.id) === id) setActivity(selected)

  const held = useRef(activity)
  useEffect(() => {
    held.current = activity
  }, [activity])

  useFocusEffect(
    useCallback(() => {
      const { selectedActivity } = store.getState().loyalty
      const own = held.current
      if (own && own.id !== selectedActivity?.id) store.dispatch(setSelectedUserActivity(own))
    }, [store]),
  )

  useLastClosed('activity', id, (closedId) => {
    const { selectedActivity } = store.getState().loyalty
    if (String(selectedActivity?.id) === closedId) store.dispatch(resetSelectedActivity())
  })

  return {
    openedId,
    id,
    activity: String(activity?.id) === id ? (activity ?? undefined) : undefined,
  }
}
