import type {
  SuperBonus,
  TicketSubmissionPrizeDTO as Prize,
} from '../../../core/models/tickets/TicketSubmissionPrizeDTO'

const firstWith =
  (holds: (bonus: SuperBonus) => boolean | undefined) => (prizes?: readonly Prize[]) =>
    prizes?.find(({ superBonuses }) => superBonuses?.some(holds))

/** The first prize whose ticket counted towards a Super Bonus. */
export const findSuperBonusEntries = firstWith(({ hasEntries }) => hasEntries)

/** The first prize that brought a Super Bonus itself. */
export const findSuperBonusPrize = firstWith(({ prizeAwarded }) => prizeAwarded)

/** What follows the result: an empty list of the first prize says that nothing does. */
export function announcedSuperBonus(prizes: readonly Prize[]): SuperBonus | undefined {
  const prize = findSuperBonusPrize(prizes) ?? findSuperBonusEntries(prizes)
  return prize && (prizes[0]?.superBonuses ?? prize.superBonuses)?.[0]
}

/** The first prize with a Super Bonus whose progress can be looked up. */
const findSuperBonusProgress = firstWith(({ superBonusKey }) => Boolean(superBonusKey))

/** The drawing of a prize's Super Bonus. */
export function superBonusDrawId(prize?: Prize): number | undefined {
  const id = Number.parseInt(prize?.superBonuses?.[0]?.externalId ?? '', 10)
  return Number.isNaN(id) ? undefined : id
}

/** The drawing where the player sees how far he has come. */
export const progressDrawId = (prizes: readonly Prize[]) =>
  superBonusDrawId(findSuperBonusProgress(prizes))
