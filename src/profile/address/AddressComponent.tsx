import { useRef, useState } from 'react'
import type { Address } from '../../core/models/profile/Address'
import { constants } from '../../foundation/config/constants'
import { translate } from '../../foundation/strings/i18n'
import { Input, type InputProps } from '../../ui/forms/Input'
import { MaskedInput, type InputHandle } from '../../ui/forms/MaskedInput'
import { findPlace, type PlaceLists } from './findPlace'
import { isZipCodeValid } from './isZipCodeValid'
import { PlaceDropDown } from './PlaceDropDown'

type Changes = Partial<Omit<Address, 'id' | 'addressTypeId'>>
type Name = 'address1' | 'address2' | 'zipCode' | 'country' | 'state' | 'city'

type Props = PlaceLists & {
  address: Address
  handleTextFieldChange: (changes: Changes) => void
  /** Marks with "*" what the owner asks for. */
  showRequired?: boolean
  /** Marks what is missing also where the player hasn't been yet. */
  showMissing?: boolean
  /** The length of a zip code in the United States. */
  zipCodeLength?: number
  /** The field of the whole form that has the focus: a list is open only in its own field. */
  focusedField: string
  /** Hears which field has the focus, or that none has. */
  onFocus: (name: Name | '') => void
  /** Hears that the player looks at one of the lists. */
  onOpenList: () => void
}

/** A postal address, whose country, state and city are picked from lists. */
export function AddressComponent(props: Props) {
  const { address, countries, states, cities, zipCodeLength, showRequired } = props
  const { handleTextFieldChange: change, onFocus } = props
  const { ONLY_USA_ALLOWED } = constants
  const chosen = findPlace(address, props)
  const [left, setLeft] = useState<Partial<Record<Name, boolean>>>({})
  const inputs = useRef<Partial<Record<Name, InputHandle | null>>>({})

  const isDue = (name: Name) => left[name] || (props.showMissing && props.focusedField !== name)

  const field = (name: Name) => ({
    error: isDue(name) && !address[name],
    reference: (input: InputHandle | null) => {
      inputs.current[name] = input
    },
    onFocus: () => onFocus(name),
    onBlur: () => {
      setLeft((others) => ({ ...others, [name]: true }))
      onFocus('')
    },
  })

  const textField = (name: Name, next: Name): InputProps => ({
    ...field(name),
    value: address[name],
    maxLength: 255,
    enterKeyHint: 'next',
    submitBehavior: 'submit',
    onSubmitEditing: () => inputs.current[next]?.focus(),
    onChangeText: (text) => change({ [name]: text }),
  })

  const placeField = (name: 'country' | 'state' | 'city') => ({
    ...field(name),
    text: address[name],
    isFocused: props.focusedField === name,
    onFocus: () => {
      props.onOpenList()
      onFocus(name)
    },
  })

  const mark = showRequired ? '*' : ''

  return (
    <>
      <Input
        {...textField('address1', 'address2')}
        label={
          showRequired ? translate('authentication.required.address1', 'Address 1*') : 'Address 1'
        }
        autoComplete="address-line1"
      />
      <Input
        {...textField('address2', 'zipCode')}
        label="Address 2"
        autoComplete="address-line2"
        error={false}
      />
      <Input
        {...textField('zipCode', ONLY_USA_ALLOWED ? 'state' : 'country')}
        label={`Zip Code${mark}`}
        autoComplete="postal-code"
        maxLength={zipCodeLength ?? 10}
        keyboardType={ONLY_USA_ALLOWED ? 'numeric' : 'default'}
        render={(inner) => <MaskedInput {...inner} />}
        error={isDue('zipCode') && !isZipCodeValid(address.zipCode, zipCodeLength)}
      />
      <PlaceDropDown
        {...placeField('country')}
        label={`Country${mark}`}
        items={countries}
        chosen={chosen.country}
        codeOf={({ iso2 }) => iso2}
        disabled={ONLY_USA_ALLOWED}
        onPick={({ name, iso2 }) =>
          change({ country: name, countryCode: iso2, state: '', stateCode: '', city: '' })
        }
      />
      <PlaceDropDown
        {...placeField('state')}
        label={`State${mark}`}
        items={states}
        chosen={chosen.state}
        codeOf={({ stateCode }) => stateCode}
        onPick={({ name, stateCode }) => change({ state: name, stateCode, city: '' })}
      />
      <PlaceDropDown
        {...placeField('city')}
        label={`City${mark}`}
        items={cities}
        chosen={chosen.city}
        onPick={({ name }) => change({ city: name })}
      />
    </>
  )
}
