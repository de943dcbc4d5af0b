import { createTurns } from '../../platform/createTurns'

/**
 * Signs in and out one after the other. Each answer sets or ends the cookies when it arrives, so a
 * late one would undo what the player did after it.
 */
export const inTurn = createTurns()
