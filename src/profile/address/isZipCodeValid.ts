import { constants } from '../../foundation/config/constants'

export const isZipCodeValid = (zipCode: string, usLength = 5) =>
  constants.ONLY_USA_ALLOWED
    ? zipCode.length === usLength && /^\d+$/.test(zipCode)
    : zipCode.length === 5 || zipCode.length === 6
