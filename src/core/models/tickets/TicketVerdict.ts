import { readRecord, readText } from '../readAnswer'
import type { ValidationStatus } from './ValidationStatus'

/** What the lottery says about a ticket that was checked. */
export type TicketVerdict = {
  status?: ValidationStatus
  title?: string
  body?: string[]
  /** Whether the ticket must not be offered for a second chance. */
  hideTicketEntry?: boolean
}

/** A verdict without a status stands for a ticket that nobody knows. */
export function readVerdict(answer: TicketVerdict | null | undefined): TicketVerdict {
  const { status, title, body, hideTicketEntry } = readRecord(answer) ?? {}
  return {
    status,
    title: readText(title),
    body: Array.isArray(body) ? body.map((line) => readText(line) ?? '') : undefined,
    hideTicketEntry: Boolean(hideTicketEntry),
  }
}
