import { numbered, type NumberIn } from '../numbered'

/** Kinds of drawn numbers; the back end writes the name. */
export const IJackpotGameResultDataType = numbered({
  REGULAR: 0,
  HOT: 1,
  COLD: 2,
  SPECIAL: 3,
  NORMAL: 4,
})
export type IJackpotGameResultDataType = NumberIn<typeof IJackpotGameResultDataType>
