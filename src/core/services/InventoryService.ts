import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'

export type Coupon = { description?: string; validDates?: string }

export const InventoryService = {
  getBarcodeData: (couponKey: string) =>
    API.get<Coupon>({ url: `/inventory/api/v1/coupons/${encodeValue(couponKey)}` }),
}
