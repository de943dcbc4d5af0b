/** One entry of the player into a second-chance drawing, and the ticket that it came from. */
export type SecondChanceEntry = {
  entryTime?: string
  gameName?: string
  gameNumber?: string
  bookNumber?: string
  ticketNumber?: string
  validationCode?: string
  entryCode?: string
  /** Whether the entry came from a check-in, not from a ticket. */
  isCheckInEntry?: boolean
  /** The id of an online purchase. */
  transactionId?: string
  hasSuperBonus?: boolean
  /** A translation key, or the text itself. */
  extraData?: string
  status: 'REWARDED' | 'PENDING' | 'OPT_OUT'
  prizeAmount?: number
}
