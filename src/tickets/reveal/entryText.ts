import type { TicketSubmissionPrizeDTO } from '../../core/models/tickets/TicketSubmissionPrizeDTO'
import { i18n } from '../../foundation/strings/i18n'
import { withApostrophes } from '../../ui/texts/withApostrophes'

/** What follows the number of entries: "entries for Winter Lights". */
export function entryText(amount: number, { draw }: TicketSubmissionPrizeDTO) {
  const name = { draw: withApostrophes(draw?.name) }
  return amount > 1
    ? i18n.t('ticket.digitalReveal.entry_plural', name)
    : i18n.t('ticket.digitalReveal.entry', name)
}
