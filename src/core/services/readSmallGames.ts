import { withoutNulls } from '../../platform/http/withoutNulls'

/** An answer that came with its nulls. How a small game looks and is set goes to its page untouched. */
export const readSmallGames = <Answer>(answer: Answer) =>
  withoutNulls(answer, ['face', 'gameConfig'])
