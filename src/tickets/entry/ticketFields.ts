import type { TicketState } from '../../store/slices/ticket'
import type { Field } from '../../ui/forms/Field'

/** The numbers of a ticket as they are typed, without separators. */
export type TypedTicket = Pick<TicketState, 'ticketNumber' | 'validationCode'>

type TicketField = Field<string> & {
  /** Where the store keeps what is typed. */
  attr: keyof TypedTicket
}

const ofEach = { label: '', autoCorrect: false }

/** The kinds of numbers that tickets have. */
export const ticketFields: readonly TicketField[] = [
  {
    ...ofEach,
    key: 'ticketNumber',
    type: 'ticket',
    keyboardType: 'phone-pad',
    attr: 'ticketNumber',
  },
  {
    ...ofEach,
    key: 'drawTicketNumber',
    type: 'drawTicket',
    keyboardType: 'default',
    attr: 'ticketNumber',
  },
  {
    ...ofEach,
    key: 'validationCode',
    type: 'entryCode',
    keyboardType: 'phone-pad',
    attr: 'validationCode',
  },
  {
    ...ofEach,
    key: 'quickCardNumber',
    type: 'quickCard',
    keyboardType: 'phone-pad',
    attr: 'ticketNumber',
  },
  {
    ...ofEach,
    key: 'validationCodeText',
    type: 'entryCode',
    keyboardType: 'default',
    autoCapitalize: 'characters',
    attr: 'validationCode',
  },
  {
    ...ofEach,
    key: 'drawTicketWithCharacters',
    type: 'drawTicketWithCharacters',
    keyboardType: 'default',
    autoCapitalize: 'characters',
    attr: 'ticketNumber',
  },
]
