import { PrizeType } from '../../core/models/tickets/PrizeType'
import type { TicketSubmissionPrizeDTO as Prize } from '../../core/models/tickets/TicketSubmissionPrizeDTO'
import type { TicketSubmissionPrizeDTOList } from '../../core/models/tickets/TicketSubmissionPrizeDTOList'
import { findRevealGame, sumAmounts } from './findRevealGame'

/** The entries that a small game has changed; the first of them leads the summary. */
function readEntries(prizes: TicketSubmissionPrizeDTOList) {
  const gameConfig = findRevealGame(prizes)?.gameConfig ?? {}
  const { isBaseEqualTicketPrice, ticketPrice = 0 } = gameConfig

  const all = prizes.filter(({ prizeType }) => prizeType === PrizeType.ENTRY)
  const counted = isBaseEqualTicketPrice ? all : prizes.getEntries(true)
  const entries = [
    ...counted.filter(({ token }) => token),
    ...counted.filter(({ token }) => !token),
  ]
  const [lead] = entries
  if (!lead) return undefined

  const ofLeadDrawing = all.filter(({ draw }) => draw?.id === lead.draw?.id)
  return {
    gameConfig,
    entries,
    lead,
    ofLeadDrawing,
    /** The entries that the ticket had before the game. */
    priceBase: isBaseEqualTicketPrice ? ticketPrice : 0,
  }
}

/** What the entries of a ticket come to, for a game that multiplies them or adds some. */
export function countEntries(prizes: TicketSubmissionPrizeDTOList) {
  const read = readEntries(prizes)
  if (!read) return undefined

  const { lead, ofLeadDrawing, entries, priceBase } = read
  const leadAmount = lead.amount ?? 0
  const companions = ofLeadDrawing.filter((one) => one !== lead && !one.token)
  /** What the drawing had without the game, where it counts. */
  const unrevealed = leadAmount > 0 ? sumAmounts(companions) : 0
  const total = unrevealed > 0 ? unrevealed + leadAmount : sumAmounts(entries)
  return {
    ...read,
    leadAmount,
    total,
    extra: leadAmount > 0 ? total - leadAmount : 0,
    bonus: total - (priceBase || unrevealed),
  }
}

/** What the entries come to, with base and bonus apart, and with the promotion's other drawings. */
export function countEntriesInDetail(prizes: TicketSubmissionPrizeDTOList) {
  const read = readEntries(prizes)
  if (!read) return undefined

  const { lead, ofLeadDrawing, entries, priceBase, gameConfig } = read
  const total = sumAmounts(ofLeadDrawing)
  const base = priceBase || sumAmounts(ofLeadDrawing.filter(({ token }) => !token))
  const promotion = gameConfig.promotionName?.toLowerCase()
  const isOther = ({ draw }: Prize) =>
    promotion && draw?.id !== lead.draw?.id && (draw?.name ?? '').toLowerCase().includes(promotion)
  return { lead, total, base, bonus: total - base, others: entries.filter(isOther) }
}
