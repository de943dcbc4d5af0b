import { recordEvent } from '../../foundation/googleAnalyticsTracker'

type Action = 'ValidatePromoCode' | 'DisplayFullImage' | 'OpenTermsOfService'

export const trackPromoCode = (action: Action) =>
  recordEvent({ source: 'S_PromoCode', componentName: 'Button', action })
