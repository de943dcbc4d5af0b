import { Vendors } from './Vendors'

/** The vendor with whom players sign in; the start-up may name another. */
export const vendorConfig: { authVendor: Vendors } = { authVendor: Vendors.MORVIK }
