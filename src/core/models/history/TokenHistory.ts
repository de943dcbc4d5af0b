import { createList } from '../createList'
import { TokenHistoryList } from './TokenHistoryList'

/** A token for playing a small game, and the ticket that earned it. */
export type TokenRecord = {
  playable: boolean
  ticketEntry: TokenTicketEntry
  token: { key: string; face?: unknown; gameConfig?: unknown }
}

export type TokenTicketEntry = {
  enteredTime: string
  gameName: string
  gameNumber: string
  bookNumber?: string | null
  ticketNumber?: string | null
  validationCode?: string | null
  entryCode?: string | null
  prizes: {
    prizeType: string
    amount: number
    digitalRevealToken?: string
    baseMultiplier?: number
    drawNumber?: number
  }[]
}

export type TokenHistory = TokenRecord & {
  /** Set by the list. */
  displayTicketNumber: string | null
}

export const TokenHistory = {
  toJson: ({ playable, ticketEntry, token }: TokenRecord): TokenHistory => ({
    displayTicketNumber: null,
    playable,
    ticketEntry,
    token,
  }),

  toJsonList: (records: readonly TokenRecord[]): TokenHistoryList =>
    createList(TokenHistoryList, records.map(TokenHistory.toJson)).getFormattedData(),
}
