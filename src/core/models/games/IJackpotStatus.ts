import { numbered, type NumberIn } from '../numbered'

/** States of a drawing; the back end writes the name. */
export const IJackpotStatus = numbered({
  OPEN: 0,
  PAYABLE: 1,
  COMPLETE: 2,
})
export type IJackpotStatus = NumberIn<typeof IJackpotStatus>
