import { pathsBelow } from '../../../foundation/http/encode'

/** A redeemed code: "CODE" for a plain one, "COUPON" for one with a barcode. */
export type CouponCode = {
  codeType?: string
  couponKey?: string | null
  barcodeValue?: string
  humanReadable?: string
}

/** Reads redeemed codes: "7788", also as a number, or "COUPON|key|barcode value|printed code". */
export function mapCodes(codes?: readonly (string | number | null)[] | null): CouponCode[] {
  const texts = (codes ?? []).flatMap((code) => code ?? []).map(String)
  return texts.map((code) => {
    if (!code.includes('|')) {
      return { codeType: 'CODE', couponKey: null, barcodeValue: code, humanReadable: code }
    }
    const [codeType, couponKey, barcodeValue, humanReadable] = code.split('|')
    return { codeType, couponKey, barcodeValue, humanReadable }
  })
}

const at = pathsBelow('/inventory/api/v1/coupons/render')

/** Where the coupon's picture is, below the main back end's address. */
export const createCouponDownloadUrl = (
  couponKey: string,
  barcodeValue: string,
  humanReadable: string,
) => at`${couponKey}/${barcodeValue}/${humanReadable}`

export const createBarcodeImageUrl = (couponKey: string, barcodeValue: string) =>
  at`${couponKey}/${barcodeValue}`
