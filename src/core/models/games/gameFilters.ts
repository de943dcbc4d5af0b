import { startCase } from '../../../foundation/text/startCase'
import type { DateFilterType } from './dateFilterQuery'
import type { Filter } from './Filter'
import type { FilterKind } from './FilterListItem'
import type { GameTag, GameTagType } from './GameMeta'

/** Choices in the order of their values, none selected. */
export const createFilters = (
  label: string,
  values: Readonly<Record<string, string | number>>,
): Filter[] =>
  Object.entries(values).map(([name, value], order) => ({
    order,
    isSelected: false,
    name: `${label}.${name}`,
    value,
  }))

/** A choice made from a record of the catalogue. */
export const createFilter = ({ id, name }: { id: number; name: string }): Filter => ({
  order: id,
  isSelected: false,
  name,
  value: id,
})

export const createStatusFilters = (): Filter[] =>
  createFilters('game.filter.status', {
    active: 'active',
    endingSoon: 'endingSoon',
    new: 'new',
    upcoming: 'upcoming',
    ended: 'ended',
  }).map((filter) => ({ ...filter, dateFilterType: filter.value as DateFilterType }))

/** Bands from (f) and to (t) an amount; the callers name the lowest one differently. */
export const createTopPrizeFilters = (lowestBand: string): Filter[] =>
  createFilters('game.filter.topPrize', {
    f1000000: 'f1000000',
    f500000: 'f500000',
    'f250000-t500000': 'f250000-t500000',
    'f100000-t250000': 'f100000-t250000',
    'f50000-t100000': 'f50000-t100000',
    'f5000-t50000': 'f5000-t50000',
    t5000: lowestBand,
    other: 'other',
  })

export const createTagFilters = ({ id }: GameTagType, tags: readonly GameTag[]): Filter[] =>
  tags.filter(({ gameTagTypeId }) => gameTagTypeId === id).map(createFilter)

/** The query key of a kind of tag: "PLAY STYLE" gives "queryPlayStyle". */
export const tagQueryKey = ({ name }: GameTagType) =>
  `query${name
    .split(' ')
    .map((word) => startCase(word.toLowerCase()))
    .join('')}`

/** What a category other than a date asks for. */
export function valuesQuery(
  { type, value }: { type: FilterKind; value: string },
  selected: readonly Filter[],
): string {
  const key = type === 'tag' || type === 'topprize' ? value : `${value}.in`
  return `${key}=${selected.map((filter) => filter.value).join(',')}`
}
