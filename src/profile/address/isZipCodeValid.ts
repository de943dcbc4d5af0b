import { constants } from '../../foundation/config/constants'

/** If only the United States is allowed, a zip code has exactly `usLength` digits. */
export const isZipCodeValid = (zipCode: string, usLength = 5) =>
  constants.ONLY_USA_ALLOWED
    ? zipCode.length === usLength && /^\d+$/.test(zipCode)
    : zipCode.length === 5 || zipCode.length === 6
