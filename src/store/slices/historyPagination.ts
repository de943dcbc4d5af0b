import { createReducer } from '../createReducer'
import type { Paging } from '../history/paging'

export const HISTORY_PAGE_SIZE = 'history/PAGE_SIZE' as const
export const HISTORY_RESET_PAGING = 'history/RESET_PAGING' as const
export const HISTORY_RESET_PAGING_ALL = 'history/RESET_PAGING_ALL' as const

export const DEFAULT_ACTIVITIES_PER_PAGE = 10
export const DEFAULT_PAGE = 0

/** How far the paged lists have been loaded, by the list's key. */
export type HistoryPaginationState = { activities: Paging } & { [list: string]: Paging }

export const initialState = (): HistoryPaginationState => ({
  activities: { pageSize: DEFAULT_ACTIVITIES_PER_PAGE, pageNumber: DEFAULT_PAGE },
})

export const historyPagination = createReducer(initialState, {
  [HISTORY_PAGE_SIZE]: (state, paging: Paging & { key: string }) => ({
    [paging.key]: { ...state[paging.key], ...paging },
  }),
  [HISTORY_RESET_PAGING]: (_, key: string) => ({ [key]: initialState()[key] ?? {} }),
  [HISTORY_RESET_PAGING_ALL]: { replaceWith: initialState },
})

export const updatePaging = (
  key: string,
  pageNumber = DEFAULT_PAGE,
  pageSize?: number,
  otherFields: Paging = {},
) => ({
  type: HISTORY_PAGE_SIZE,
  payload: { ...otherFields, key, pageSize, pageNumber },
})

/** Resets the paging of one list, or of all. */
export const resetPaging = (key?: string) =>
  key ? { type: HISTORY_RESET_PAGING, payload: key } : { type: HISTORY_RESET_PAGING_ALL }
