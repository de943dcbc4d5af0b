import { DateFilterIndex } from '../../core/models/history/filterSections'
import type { FilterList } from '../filters/FilterList'
import type { Period } from './paging'

/** The period that the player has chosen, in whole days. None as long as a date is missing. */
export function selectedPeriod(filters: FilterList): Period | undefined {
  const chosen = filters
    .findCategory({ key: DateFilterIndex })
    ?.items?.find(({ selected }) => selected)
  const { start, end } = chosen?.option ?? {}
  return (
    start &&
    end && {
      start: start.clone().utc().startOf('day').toISOString(),
      end: end.clone().utc().endOf('day').toISOString(),
    }
  )
}
