import { Address as CoreAddress } from '../profile/Address'

const joinFilled = (...parts: string[]) => parts.filter(Boolean).join(', ')

/** A postal address that can be converted to three lines of text. */
export class Address extends CoreAddress {
  override toString() {
    return [
      this.address1,
      joinFilled(this.city, this.state),
      joinFilled(this.countryCode, this.zipCode),
    ].join('\n')
  }
}
