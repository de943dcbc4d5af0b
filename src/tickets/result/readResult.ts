import { PrizeType } from '../../core/models/tickets/PrizeType'
import type { TicketSubmissionPrizeDTOList } from '../../core/models/tickets/TicketSubmissionPrizeDTOList'
import { sumAmounts } from '../reveal/findRevealGame'

/** What a ticket has earned, as its result tells it. */
export function readResult(prizes: TicketSubmissionPrizeDTOList) {
  const preassigned = prizes.filter(
    (prize) => prize.prizeType === PrizeType.LOYALTY_POINTS && prize.preassigned === true,
  )
  return {
    points: prizes.getPoints(),
    preassignedPoints: preassigned.length > 0 ? sumAmounts(preassigned) : undefined,
    entries: prizes.getEntries(),
    isWinningTicket: prizes.hasWinningTicket(),
    /** A small game reveals the rest. */
    hasGame: prizes.getPoints(true) > 0 || prizes.getEntries(true).length > 0,
  }
}
