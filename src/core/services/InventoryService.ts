import { API } from '../../foundation/http/API'
import { pathsBelow } from '../../foundation/http/encode'

const at = pathsBelow('/inventory/api/v1')

export type Coupon = { description?: string; validDates?: string }

export const InventoryService = {
  getBarcodeData: (couponKey: string) => API.get<Coupon>({ url: at`coupons/${couponKey}` }),
}
