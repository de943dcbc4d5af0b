import type { DateFilterType } from './DateFilterType'
import type { FilterCategory } from './FilterCategory'
import { GameFilterList } from './GameFilterList'
import { withoutGame } from './withoutGame'

const isStatus = ({ key }: FilterCategory) => key === 'gameStatus'

/** Splits a selection of several game statuses into one query for each. */
export const FilterUtil = {
  getStatusFilters: (categories: readonly FilterCategory[]) =>
    categories
      .filter(isStatus)
      .map(({ items = [] }) => items.filter(({ selected }) => selected))
      .find((selected) => selected.length)
      ?.flatMap(({ option }) => (option ? [option.dateFilterType] : [])),

  getNewFilters(
    otherCategories: readonly FilterCategory[],
    excludeFeatured: boolean,
    featuredGameId: number | undefined,
    status: DateFilterType,
  ): string {
    const filters = GameFilterList.fixedFilters()
    filters.selectItem('gameStatus', status)
    const list = new GameFilterList([...otherCategories, ...filters.filter(isStatus)])
    return withoutGame(list.toQueryString(), excludeFeatured ? featuredGameId : undefined)
  },
}
