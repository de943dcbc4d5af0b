import type { Retailer } from '../../core/models/Retailer'

/** What the bubble of a store says below its name. */
export const describeStore = ({ address1, city, state, zipcode, phoneNumber }: Retailer) =>
  `${address1} ${city} \n${state} ${zipcode}${phoneNumber ? `, Tel:${phoneNumber}` : ''}`

export const addressOf = ({ address1, city, state, zipcode }: Retailer) =>
  `${address1} \n${city}, ${state} ${zipcode}`
