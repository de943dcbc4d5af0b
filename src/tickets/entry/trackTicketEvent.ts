import { googleAnalyticsTracker } from '../../foundation/googleAnalyticsTracker'

export function trackTicketEvent(action: string) {
  const trackEvent = { source: 'S_Ticket', componentName: 'TicketTabContent', action }
  googleAnalyticsTracker.trackEvent(trackEvent, { trackEvent })
}
