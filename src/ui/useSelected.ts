import { useStore } from 'react-redux'
import type { Action } from 'redux'
import type { RootState } from '../store/types'
import { useOnFocus } from './returns/useOnFocus'
import { useLastClosed } from './useLastClosed'
import { useOwn } from './useOwn'

type Id = number | string

type Selection<Item> = {
  /** The record that the store has selected. */
  selected: Item | null
  /** The id of the record that was selected last, although that may still have to come. */
  readId: (state: RootState) => Id | undefined
  select: (own: Item) => Action
  deselect: () => Action
  onSelectedAgain?: () => void
}

/**
 * The reward, say, that a page is about: that is its kind, and `id` names it. The store has only one
 * selected reward for all pages: this one selects its own again when it comes back into view, and
 * the last page about it deselects it when it closes.
 */
export function useSelected<Item extends { id: Id }>(
  kind: string,
  id: string,
  { selected, readId, select, deselect, onSelectedAgain }: Selection<Item>,
) {
  const store = useStore<RootState>()
  const own = useOwn(selected, (item) => String(item?.id) === id)
  const isSelected = (itsId: string) => String(readId(store.getState())) === itsId

  useOnFocus(() => {
    if (!own || isSelected(id)) return
    store.dispatch(select(own))
    onSelectedAgain?.()
  })

  useLastClosed(kind, id, (closedId) => {
    if (isSelected(closedId)) store.dispatch(deselect())
  })

  return own ?? undefined
}
