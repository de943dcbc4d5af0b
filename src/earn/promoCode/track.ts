import { recordEvent } from '../../foundation/googleAnalyticsTracker'

type Action = 'ValidatePromoCode' | 'DisplayFullImage' | 'OpenTermsOfService'

export const track = (action: Action) =>
  recordEvent({ source: 'S_PromoCode', componentName: 'Button', action })
