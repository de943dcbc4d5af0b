import type { DateTime } from '../../foundation/dates/moment'
import {
  clearHistoryFilters,
  updateHistoryDateFilter,
  updateHistoryFilter,
} from '../../store/history/historyFilters'
import { toggleFilterIndicator, toggleFilterModal } from '../../store/slices/filterModal'
import type { Thunk } from '../../store/types'
import { reloadList } from './pages'

// The lists follow the choice only once it is applied.

export const choosePeriod =
  (categoryKey: string, itemKey: string): Thunk =>
  (dispatch) => {
    dispatch(updateHistoryFilter(categoryKey, itemKey))
    dispatch(showWhetherNarrowed())
  }

export const chooseDate =
  (categoryKey: string, itemKey: string, bound: 'start' | 'end', date?: DateTime): Thunk =>
  (dispatch, getState) => {
    dispatch(updateHistoryDateFilter(categoryKey, itemKey, bound, date))
    dispatch(toggleFilterIndicator(getState().history.activitiesFilterSections.hasSelectedItem))
  }

export const clearPeriod = (): Thunk => (dispatch) => {
  dispatch(clearHistoryFilters())
  dispatch(showWhetherNarrowed())
}

export const applyPeriod = (): Thunk => (dispatch) => {
  dispatch(toggleFilterModal(false))
  dispatch(showWhetherNarrowed())
  void dispatch(reloadList('activities'))
  void dispatch(reloadList('tickets'))
}

/** A range without dates narrows nothing. */
const showWhetherNarrowed = (): Thunk => (dispatch, getState) => {
  const chosen = getState().history.activitiesFilterSections.findOne(({ selected }) => selected)
  dispatch(toggleFilterIndicator(Boolean(chosen?.option?.start || chosen?.option?.end)))
}
