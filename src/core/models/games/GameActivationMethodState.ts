import { numbered, type NumberIn } from '../numbered'

/** The level at which a game's tickets are activated. */
export const GameActivationMethodState = numbered({
  DATA_SET_LEVEL: 0,
  BOOK_LEVEL: 1,
  TICKET_LEVEL: 2,
})
export type GameActivationMethodState = NumberIn<typeof GameActivationMethodState>
