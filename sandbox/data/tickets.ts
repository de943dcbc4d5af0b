import type { Clock } from '../clock.ts'

export type Prize = {
  prizeType: 'ENTRY' | 'LOYALTY_POINTS'
  amount: number
  status: 'REWARDED' | 'PENDING'
  baseAmount: number
  bonusAmount: number
  /** The drawing of an entry. */
  drawId?: number
  extraData: string | null
  /** Whether a small game reveals the prize. */
  hasToken?: boolean
  preassigned: boolean
  hasWinningTicket: boolean
  superBonuses: {
    superBonusKey: string
    hasEntries: boolean
    prizeAwarded: boolean
    externalId: string
    name: string
    amount: number
    theme: string
  }[]
}

const prize = (prizeType: Prize['prizeType'], amount: number, more: Partial<Prize>): Prize => ({
  prizeType,
  amount,
  status: 'REWARDED',
  baseAmount: amount,
  bonusAmount: 0,
  extraData: null,
  preassigned: false,
  hasWinningTicket: false,
  superBonuses: [],
  ...more,
})
const points = (amount: number, more: Partial<Prize> = {}) => prize('LOYALTY_POINTS', amount, more)
const entries = (drawId: number, amount: number, more: Partial<Prize> = {}) =>
  prize('ENTRY', amount, { drawId, ...more })

const orchardBonus = (prizeAwarded: boolean) => ({
  superBonuses: [
    {
      superBonusKey: 'orchard',
      hasEntries: true,
      prizeAwarded,
      externalId: '31',
      name: 'Collect the Orchard',
      amount: 50,
      theme: JSON.stringify({ icon: prizeAwarded ? 'primary' : 'secondary' }),
    },
  ],
})

/**
 * Any digits make a ticket. The first three name its game ("412" is Emerald Acres, "001" the draw
 * game Zandor), the last three say what it earns: one of these, or points and an entry.
 */
const outcomes: Record<string, Prize[]> = {
  '001': [points(10)],
  '002': [entries(31, 5)],
  // The player may opt out of the first drawing and into the second.
  '003': [points(10), entries(12, 5), entries(13, 5)],
  '004': [points(25, { preassigned: true })],
  '005': [points(10), entries(31, 5, { hasWinningTicket: true })],
  '006': [points(10, { status: 'PENDING' })],
  '007': [entries(31, 5, orchardBonus(false)), points(10)],
  '008': [entries(31, 5, orchardBonus(true)), points(10)],
  '009': [points(10), points(40, { hasToken: true }), entries(31, 5, { hasToken: true })],
  '010': [points(10), entries(31, 5, { hasToken: true })],
  '011': [points(15, { baseAmount: 10, bonusAmount: 5 }), entries(31, 5)],
}

export type Refusal = {
  status: number
  title?: string
  errorKey: string
  message: string
  error?: string
}

const refusal = (key: string, more: Partial<Refusal> = {}): Refusal => ({
  status: 409,
  errorKey: `error.gameTicketEntry.${key}`,
  message: `error.gameTicketEntry.${key}`,
  ...more,
})

export function createTickets(clock: Clock) {
  return {
    outcomes,
    usualOutcome: [points(10), entries(31, 5)],

    /** Tickets that are refused, by their last three digits. */
    refusals: {
      '901': refusal('duplicateOther'),
      '902': refusal('dailyLimitReached'),
      '903': refusal('lockoutEntryAttempt'),
      '904': refusal('cooloff', { error: clock.iso(7) }),
      '905': refusal('gameEnded'),
      '906': refusal('gameNotStarted'),
      '907': refusal('jackpoterror.invalid', { title: 'ZANDOR JACKPOT' }),
      '908': { ...refusal('validation'), status: 400, title: 'Bad Request' },
    } as Record<string, Refusal>,
    refusal,

    /** The numbers that the player has entered. */
    entered: new Set<string>(),
    lastPrizeId: 7000,

    /** By drawing. */
    optOuts: {} as Record<number, boolean>,
  }
}
