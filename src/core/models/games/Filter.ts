import type { DateFilterType } from './dateFilterQuery'

/** One choice of a category. */
export type Filter = {
  order: number
  isSelected: boolean
  /** A key of the string table, or the text itself. */
  name: string
  /** What goes into the query. */
  value: string | number
  dateFilterType?: DateFilterType
}
