import { API } from '../../foundation/http/API'
import { createPathTag } from '../../foundation/http/encode'

const path = createPathTag('/inventory/api/v1')

export type Coupon = { description?: string; validDates?: string }

export const InventoryService = {
  getBarcodeData: (couponKey: string) => API.get<Coupon>({ url: path`coupons/${couponKey}` }),
}
