import { PrizeStatus } from '../../core/models/tickets/PrizeStatus'
import type { TicketSubmissionPrizeDTOList } from '../../core/models/tickets/TicketSubmissionPrizeDTOList'
import { constants } from '../../foundation/config/constants'
import { readResult } from './readResult'
import {
  announcedSuperBonus,
  findSuperBonusEntries,
  findSuperBonusPrize,
  superBonusDrawId,
} from './superBonus/findSuperBonus'

/** What came back for a ticket. */
export type TicketOutcome = {
  /** What the ticket has earned; while there is nothing, no dialog shows. */
  prizes: TicketSubmissionPrizeDTOList
  /** The picture of the ticket's game. */
  graphicImageUrl?: string | null
  /** Prizes that are kept for the summary after a game. */
  previousPrizes?: TicketSubmissionPrizeDTOList
  /** The drawing that was loaded last: that of the Super Bonus, or an older one. */
  draw?: { id: number } | null
  /** The player can look up how far he is from a Super Bonus. */
  showsProgress?: boolean
}

/** What the player did last. */
export type Deed =
  | 'enteredTicket'
  | 'readResult'
  | 'skippedGame'
  | 'openedGame'
  | 'finishedGame'
  | 'left'

export type Dialog =
  | 'result'
  /** Lies over the result. */
  | 'superBonus'
  | 'superBonusAward'
  | 'summary'
  | 'summaryOfPrevious'

/** The dialog that follows, if there is one. */
export function chooseDialog(outcome: TicketOutcome, deed: Deed): Dialog | undefined {
  const { prizes, previousPrizes } = outcome
  switch (deed) {
    case 'enteredTicket':
      return hasResult(outcome) ? 'result' : undefined
    case 'readResult':
      if (!constants.SHOW_SUPER_BONUS_MODAL) return award(outcome)
      return announcedSuperBonus(prizes) && 'superBonus'
    case 'skippedGame':
      return 'summary'
    case 'finishedGame':
      return previousPrizes && 'summaryOfPrevious'
    case 'openedGame':
    case 'left':
      return undefined
  }
}

function hasResult({ prizes, showsProgress }: TicketOutcome) {
  const isPending = prizes.some(({ status, token }) => status === PrizeStatus.PENDING && !token)
  // Points to come have a dialog of their own.
  if (isPending && !constants.HIDE_PENDING_MODAL) return false

  const { points, preassignedPoints, entries, isWinningTicket, hasGame } = readResult(prizes)
  return (
    points > 0 ||
    preassignedPoints !== undefined ||
    entries.length > 0 ||
    isWinningTicket ||
    hasGame ||
    Boolean(showsProgress && findSuperBonusEntries(prizes))
  )
}

function award({ prizes, draw }: TicketOutcome) {
  const prize = findSuperBonusPrize(prizes)
  if (!prize) return undefined
  // The result stays until the drawing of the Super Bonus is loaded.
  return draw && draw.id === superBonusDrawId(prize) ? 'superBonusAward' : 'result'
}
