import { recordEvent } from '../../foundation/googleAnalyticsTracker'

export const trackTicketEvent = (action: string) =>
  recordEvent({ source: 'S_Ticket', componentName: 'TicketTabContent', action })
