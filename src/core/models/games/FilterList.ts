// For other programs of the lottery: the app itself filters with `store/filters/FilterList`.
import type { Filter } from './Filter'
import type { FilterListItem } from './FilterListItem'
import { SelectionType } from './SelectionType'

type Placed = { order: number; name: string }

const isUnlike = (item: Placed) => (other: Placed) =>
  other.order !== item.order && other.name !== item.name

/** A list of filter categories. Selecting makes a new list. */
export abstract class FilterList<List> extends Array<FilterListItem> {
  abstract copyFromArray(categories: readonly FilterListItem[]): List

  /** Sorts this very list. */
  getOrdered(): this {
    return this.sort((one, other) => one.order - other.order)
  }

  /** Puts the filter, in its new state, into the category, which moves to the end. */
  updateFilter(filter: Filter, category: FilterListItem): List {
    const before =
      category.selectionType === SelectionType.MULTIPLE
        ? category
        : this.clearFiltersFromItem(category)
    const changed = before.withFilters([...before.filter(isUnlike(filter)), filter])
    return this.copyFromArray([...this.filter(isUnlike(changed)), changed])
  }

  clearFiltersFromItem(category: FilterListItem): FilterListItem {
    return category.withFilters(category.map((filter) => ({ ...filter, isSelected: false })))
  }

  clearFilters(): List {
    return this.copyFromArray(Array.from(this, (category) => this.clearFiltersFromItem(category)))
  }
}
