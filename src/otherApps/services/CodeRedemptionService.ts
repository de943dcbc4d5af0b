import { API } from '../../foundation/http/API'

export const CodeRedemptionService = {
  redeem: (body: unknown) => API.post({ url: '/code-redemption/api/v1/redeem', body }),
}
