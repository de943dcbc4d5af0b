import type { Address } from '../../core/models/app/Address'
import { AddressField } from './AddressField'
import { DateField } from './DateField'
import type { FieldProps } from './Field'
import { PasswordField } from './PasswordField'
import { RadioField } from './RadioField'
import { TextField } from './TextField'
import { TickBoxField } from './TickBoxField'

type AnyFieldProps = FieldProps<string> &
  FieldProps<Date> &
  FieldProps<Address> &
  FieldProps<boolean>

/** What the digits of a quick card's number begin with; players type the rest. */
export const QUICK_CARD_PREFIX = 639299

/** Draws a field of a form as its record describes it. */
export function FieldRenderer<Value>(props: FieldProps<Value>) {
  const { key, type } = props.field
  // The type says what the value is.
  const given = props as unknown as AnyFieldProps

  switch (type) {
    case 'radio':
      return <RadioField key={key} {...props} />
    case 'date':
    case 'dateOfBirth':
      return <DateField key={key} {...given} />
    case 'address':
      return <AddressField key={key} {...given} />
    case 'boolean':
      return <TickBoxField key={key} {...given} />
    case 'password':
      return <PasswordField key={key} {...given} />
    case 'string':
    case 'email':
    case 'phone':
    case 'ticket':
    case 'entryCode':
    case 'drawTicket':
    case 'drawTicketWithCharacters':
    case 'quickCard':
      return <TextField key={key} {...given} />
    default:
      return null
  }
}
