import { PrizeStatus } from '../../core/models/tickets/PrizeStatus'
import { PrizeType } from '../../core/models/tickets/PrizeType'
import type { TicketSubmissionPrizeDTO as Prize } from '../../core/models/tickets/TicketSubmissionPrizeDTO'

/** Entries in one drawing that are still to come. */
export type PendingEntries = { pendingEntries: number; drawName: string }

/** The points that a ticket will still bring, other than by a small game. */
export const pendingPointsOf = (prizes: readonly Prize[]) =>
  prizes.find(
    ({ prizeType, status, token }) =>
      prizeType === PrizeType.LOYALTY_POINTS && status === PrizeStatus.PENDING && !token,
  )?.amount ?? 0

export const pendingEntriesOf = (prizes: readonly Prize[]): PendingEntries[] =>
  prizes
    .filter(({ prizeType }) => prizeType === PrizeType.ENTRY)
    .map(({ amount = 0, draw }) => ({ pendingEntries: amount, drawName: draw?.name ?? '' }))
