import type { ApiRejection } from '../../foundation/http/BaseAPI'
import { technical } from '../../foundation/strings/inPlainWords'

/** Why a redemption has failed, as far as anybody knows. */
export function describeFailure({ message = '', payload, status = 0 }: ApiRejection) {
  // Above 500 a gateway answers, which knows no more than that the platform is silent.
  const isFromGateway = status > 500
  const isAnswered = !isFromGateway && typeof payload === 'object' && payload !== null
  const isPlain = !isFromGateway && !technical.test(message)
  const reason = `Failed to redeem reward. ${isPlain ? message : ''}`.trim()
  if (isAnswered) return reason
  // The points may be spent all the same.
  return `${reason.replace(/[.!?]?$/, '.')} Please check your rewards history before you try again.`
}
