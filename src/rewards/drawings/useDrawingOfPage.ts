import { useState } from 'react'
import { useStore } from 'react-redux'
import { selectDraw, selectGiveawayDraw } from '../../actions/promotions/drawings'
import type { Draw } from '../../core/models/promotions/Draw'
import { useAppSelector } from '../../store/hooks'
import type { DrawDetailState } from '../../store/slices/drawDetail'
import type { RootState, Thunk } from '../../store/types'
import { useLoading } from '../../ui/lists/useLoading'
import { useOnFocus } from '../../ui/returns/useOnFocus'
import { useOwn } from '../../ui/useOwn'

type Options = {
  isGiveaway?: boolean
  /** Whether what the page shows is there already. */
  isLoaded?: (results: DrawDetailState) => boolean
}

/**
 * The drawing that was selected when its page opened, with what has been loaded of it. The store has
 * only one for all pages: this one selects its own again when it comes back into view.
 */
export function useDrawingOfPage(
  load: (draw: Pick<Draw, 'id' | 'externalId'>) => Thunk<Promise<boolean>>,
  { isGiveaway = false, isLoaded = () => false }: Options = {},
) {
  const store = useStore<RootState>()
  const current = useAppSelector(({ drawDetail }) => drawDetail)
  const [selections, setSelections] = useState(current.selections)
  const own = useOwn(current, (results) => results.selections === selections) ?? current
  const { draw, giveawayDraw } = own
  const selected = isGiveaway ? giveawayDraw : draw
  /** Another page has selected a drawing of its own since. */
  const isCovered = () => store.getState().drawDetail.selections !== selections

  const loading = useLoading(
    async (dispatch) => !selected || isCovered() || isLoaded(own) || dispatch(load(selected)),
    selections,
  )

  useOnFocus(() => {
    if (!isCovered()) return
    if (isGiveaway && giveawayDraw) store.dispatch(selectGiveawayDraw(giveawayDraw))
    else if (!isGiveaway && draw) store.dispatch(selectDraw(draw))
    else return
    setSelections(store.getState().drawDetail.selections)
  })

  return { ...own, loading }
}
