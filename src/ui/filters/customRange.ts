import { DateFilterType } from '../../store/filters/DateFilterType'
import type { FilterItem } from '../../store/filters/FilterItem'

/** Whether an item stands for dates that the player chooses. */
export const isCustomRange = ({ option }: FilterItem) =>
  option?.dateFilterType === DateFilterType.CUSTOM
