import { EInstantInternalService } from '../../core/services/EInstantInternalService'
import { EInstantService } from '../../core/services/EInstantService'
import { addFilters, deselectAllFilter, toggleFilter } from '../../store/filters/filterActions'
import { createItem } from '../../store/filters/FilterItem'
import { load } from '../../store/load'
import { FETCH_E_INSTANT_GAMES, REDUCER_NAME } from '../../store/slices/eInstant'
import type { Thunk } from '../../store/types'
import { gamesDefaultSorting } from './gamesDefaultSorting'

const target = { reducerKey: REDUCER_NAME }

/** Loads the games that match the filters. `withFilterMeta` first loads the filters' items. */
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
