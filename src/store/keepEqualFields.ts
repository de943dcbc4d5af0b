import isEqual from 'fast-deep-equal'
import type { SliceReducer } from './createReducer'

/**
 * Keeps the old object in a field whose new value is equal, so that nothing renders again. This is
 * for data that pages reload on every visit.
 */
export const keepEqualFields =
  <State extends object, Payloads>(
    fields: readonly (keyof State)[],
    reduce: SliceReducer<State, Payloads>,
  ): SliceReducer<State, Payloads> =>
  (state, action) => {
    const next = reduce(state, action)
    if (!state || next === state) return next

    const equalFields = fields.filter(
      (field) => next[field] !== state[field] && isEqual(next[field], state[field]),
    )
    if (!equalFields.length) return next
    return { ...next, ...Object.fromEntries(equalFields.map((field) => [field, state[field]])) }
  }
