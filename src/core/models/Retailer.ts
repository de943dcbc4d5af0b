/** A store that sells tickets. */
export type Retailer = {
  storeNumber: string
  storeName: string
  latitude: number
  longitude: number
  address1: string
  city: string
  state: string
  zipcode: string
  phoneNumber?: string
}
