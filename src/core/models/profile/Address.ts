type PlacePart = { long_name: string; short_name: string; types: string[] }

/** What the place search tells about a picked place. */
export type PlaceDetails = { address_components?: PlacePart[] }

/** A postal address, empty or with the fields of a stored one. */
export class Address {
  id?: number
  addressTypeId?: number
  address1 = ''
  address2 = ''
  apartmentNumber?: string
  city = ''
  state = ''
  stateCode = ''
  country = ''
  /** Two letters. */
  countryCode = ''
  zipCode = ''

  constructor(fields: Partial<Address> = {}) {
    Object.assign(this, fields)
  }

  /** The address of a picked place; nothing for a place without a street. */
  static getFromGoogleAddress<T extends Address>(
    this: new (fields: Partial<Address>) => T,
    { address_components: parts = [] }: PlaceDetails,
  ): T | undefined {
    /** The part of the first type that the place has. */
    const find = (...types: string[]) =>
      types.map((type) => parts.find((part) => part.types.includes(type))).find(Boolean)

    const street = find('route')
    if (!street) return undefined

    const state = find('administrative_area_level_1')
    const country = find('country')
    return new this({
      address1: [find('street_number')?.long_name, street.long_name].filter(Boolean).join(' '),
      city: find('locality', 'postal_town', 'sublocality', 'administrative_area_level_3')
        ?.long_name,
      state: state?.long_name,
      stateCode: state?.short_name,
      country: country?.long_name,
      countryCode: country?.short_name,
      zipCode: find('postal_code')?.long_name,
    })
  }
}
