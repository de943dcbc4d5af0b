import { AnalyticListener } from '../../foundation/AnalyticListener'

/** Tells whoever listens how a scanned ticket fared. */
export const reportCheck = (isGood: boolean) =>
  AnalyticListener.dispatchEvent({
    eventName: 'TICKET_CHECKING',
    data: { status: isGood ? 'success' : 'failed' },
  })
