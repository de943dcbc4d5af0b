import type { AnswerOption } from '../../core/models/loyalty/AnswerOption'

type Id = number | string

export type Option = { id: Id; value: string; image_url?: string | null }

/** A question of a survey, a quiz or a poll. */
export type Question = {
  id: Id
  value: string
  /** Options in the order in which they are shown. */
  options?: readonly Option[]
  /** Options that are shown in the order of their `display_order`. */
  answer_options?: readonly AnswerOption[]
}

/** Compares ids as strings, because some back ends send them as strings. */
export const isSameId = (first?: Id, second?: Id) => String(first) === String(second)

export function listOptions({ options, answer_options = [] }: Question): readonly Option[] {
  if (Array.isArray(options)) return options
  return [...answer_options]
    .sort((first, second) => first.display_order - second.display_order)
    .map(({ id, value, image_url }) => ({ id: String(id), value, image_url }))
}
