import type { ImageSourcePropType } from 'react-native'
import type { TicketTab } from '../../foundation/config/getTicketTab'

/** A ticket that shows where its numbers stand. */
export type SampleTicket = { uri: string; text: string }

/** One kind of ticket, with what only some clients add to it. */
export type EntryTab = TicketTab & {
  tabLogo?: ImageSourcePropType
  consentText?: string
  sampleImageArray?: SampleTicket[]
}
