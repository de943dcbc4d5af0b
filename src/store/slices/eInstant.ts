import type { EInstantGame } from '../../core/models/games/EInstantGame'
import { EInstantInternalService } from '../../core/services/EInstantInternalService'
import { EInstantService } from '../../core/services/EInstantService'
import type { ApiRejection } from '../../foundation/http/BaseAPI'
import { FAILURE, REQUEST, SUCCESS } from '../actionTypes'
import { createReducer } from '../createReducer'
import { gamesDefaultSorting } from '../eInstant/gamesDefaultSorting'
import { EInstantFilterList } from '../filters/EInstantFilterList'
import { addFilters, deselectAllFilter, toggleFilter } from '../filters/filterActions'
import { createItem } from '../filters/FilterItem'
import { withFilterReducer } from '../filters/withFilterReducer'
import { load } from '../load'
import type { Thunk } from '../types'

export const REDUCER_NAME = 'eInstant'
export const FETCH_E_INSTANT_GAMES = 'e-instant/FETCH_E_INSTANT_GAMES'

/** The catalogue of digital instant games, with filters of its own. */
export type EInstantState = {
  games: EInstantGame[]
  filters: EInstantFilterList
  loading: boolean
  errorMessage?: ApiRejection
}

export const initialState = (): EInstantState => ({
  games: [],
  filters: EInstantFilterList.fixedFilters(),
  loading: false,
})

const reducer = createReducer(initialState, {
  [REQUEST(FETCH_E_INSTANT_GAMES)]: () => ({ loading: true, errorMessage: undefined }),
  [SUCCESS(FETCH_E_INSTANT_GAMES)]: (_, games: EInstantGame[]) => ({
    games,
    loading: false,
    errorMessage: undefined,
  }),
  [FAILURE(FETCH_E_INSTANT_GAMES)]: (_, errorMessage: ApiRejection) => ({
    loading: false,
    errorMessage,
  }),
})

export const eInstant = withFilterReducer(REDUCER_NAME, reducer)

const target = { reducerKey: REDUCER_NAME }

/** Loads the games that are selected, after the play styles and themes to select from. */
export const fetchEInstantGames = (withFilterMeta = false) =>
  load(FETCH_E_INSTANT_GAMES, async (dispatch, getState) => {
    if (withFilterMeta) await dispatch(fetchFilterMeta())
    const filters = getState().eInstant.filters.toQueryString()
    const games = await EInstantInternalService.getGames({ filters })
    return gamesDefaultSorting(games)
  })

const fetchFilterMeta = (): Thunk<Promise<void>> => async (dispatch) => {
  const [playStyles, themes] = await Promise.all([
    EInstantService.getPlayStyles(),
    EInstantService.getGameThemes(),
  ])
  const toItem = (key: string, order: number) => createItem({ key, value: key, order })
  const items = {
    playStyle: playStyles.map(({ playStyle }, order) => toItem(playStyle, order)),
    theme: themes.map(({ theme }, order) => toItem(theme, order)),
  }
  dispatch(addFilters(items, target))
}

export const toggleEInstantFilter = (categoryKey: string, itemKey: string) =>
  toggleFilter(categoryKey, itemKey, target)

export const clearEInstantFilters = () => deselectAllFilter(target)
