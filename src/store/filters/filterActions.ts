import type { DateTime } from '../../foundation/dates/moment'
import type { FilterItem } from './FilterItem'

export const FILTER_TOGGLE = 'FILTER_TOGGLE'
export const FILTER_UNSELECT_ALL = 'FILTER_UNSELECT_ALL'
export const FILTER_ADD = 'FILTER_ADD'
export const FILTER_UPDATE_DATE = 'FILTER_UPDATE_DATE'

/** The slice that a filter action is meant for, and its field with the list ("filters"). */
export type FilterTarget = { reducerKey: string; filtersName?: string }

export type ItemPath = { categoryKey: string; itemKey: string }
export type DateChange = ItemPath & { filterDateType: 'start' | 'end'; value?: DateTime }
export type NewItems = Readonly<Record<string, readonly FilterItem[]>>

export const REDUCER = (reducerKey: string, verb: string, filtersName = 'filters') =>
  `${reducerKey}/${filtersName}_${verb}`

const filterAction = (
  verb: string,
  { reducerKey, filtersName }: FilterTarget,
  payload?: ItemPath | DateChange | NewItems,
) => ({ type: REDUCER(reducerKey, verb, filtersName), filtersName, payload })

export const toggleFilter = (categoryKey: string, itemKey: string, target: FilterTarget) =>
  filterAction(FILTER_TOGGLE, target, { categoryKey, itemKey })

export const deselectAllFilter = (target: FilterTarget) => filterAction(FILTER_UNSELECT_ALL, target)

/** Gives categories new items in place of theirs. */
export const addFilters = (items: NewItems, target: FilterTarget) =>
  filterAction(FILTER_ADD, target, items)

export const updateDateFilters = (
  categoryKey: string,
  itemKey: string,
  filterDateType: 'start' | 'end',
  value: DateTime | undefined,
  target: FilterTarget,
) => filterAction(FILTER_UPDATE_DATE, target, { categoryKey, itemKey, filterDateType, value })
