import { coreDates } from '../../foundation/dates/coreDates'
import type { DateTime } from '../../foundation/dates/moment'
import { deselectAllFilter, toggleFilter, updateDateFilters } from '../filters/filterActions'
import type { Thunk } from '../types'
import { presetPeriod } from './dateFilters'

export const REDUCER_NAME = 'history' as const

const target = { reducerKey: REDUCER_NAME, filtersName: 'activitiesFilterSections' }

/** Selects a period, or takes back its selection. A preset ends now, not when the app started. */
export const updateHistoryFilter =
  (categoryKey: string, itemKey: string): Thunk =>
  (dispatch, getState) => {
    const period = presetPeriod(itemKey, coreDates.nowUtc())
    if (period) {
      // The dates are set without actions: the list that a screen holds follows only the next one.
      const held = getState().history.activitiesFilterSections
      held.updateDateItem(categoryKey, itemKey, 'start', period.start)
      held.updateDateItem(categoryKey, itemKey, 'end', period.end)
    }
    dispatch(toggleFilter(categoryKey, itemKey, target))
  }

export const updateHistoryDateFilter =
  (categoryKey: string, itemKey: string, bound: 'start' | 'end', value?: DateTime): Thunk =>
  (dispatch) => {
    dispatch(updateDateFilters(categoryKey, itemKey, bound, value, target))
  }

export const clearHistoryFilters = (): Thunk => (dispatch) => {
  dispatch(deselectAllFilter(target))
}
