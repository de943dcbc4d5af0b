import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { InputMask } from '../../foundation/text/applyBracketMask'
import type { InputProps } from './Input'
import type { InputHandle } from './MaskedInput'

export type FieldType =
  | 'string'
  | 'email'
  | 'password'
  | 'phone'
  | 'ticket'
  | 'entryCode'
  | 'drawTicket'
  | 'drawTicketWithCharacters'
  | 'quickCard'
  | 'radio'
  | 'date'
  | 'dateOfBirth'
  | 'address'
  | 'boolean'

/** How a form describes one of its fields. What isn't listed here goes to the text input. */
export type Field<Value> = Omit<Partial<InputProps>, 'value' | 'style' | 'onBlur'> & {
  key: string
  type: FieldType
  /** Marks label and placeholder with "*". */
  isRequired?: boolean
  value?: Value
  /** What the input shows for the value. */
  fieldValue?: string
  /** The player has left the field, or the picker of its date. */
  onBlur?: () => void
  /** The bounds of a date. Without a value the picker starts at the last one. */
  minValue?: Date
  maxValue?: Date
  /** How many characters a ticket number with letters must have. */
  minLength?: number
  /** The choices of a radio group, and a line about them. */
  options?: readonly { value: Value; label: string }[]
  description?: string
  /** The style of a tick box's text. */
  fontStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>

  // Forms set the following, too, but nothing reads them.
  maxLines?: number
  isMultiline?: boolean
  showPassword?: boolean
}

export type FieldProps<Value> = {
  /** The field's value is the caller's, who writes it there before each drawing. */
  field: Field<Value>
  onChange: (value: Value) => void
  /** When the input takes the focus, and when its right icon is pressed. */
  onPress?: () => void
  /** Start of the labels of the field's parts. */
  accessibilityLabel?: string
  inputStyle?: StyleProp<TextStyle>
  /** The bracket mask of a ticket number or an entry code, and that of a quick card. */
  maskKey?: string
  mask?: string | null
  /** The mask of a ticket number with letters. */
  maskArray?: InputMask
  /** How many years ago an empty date starts on iOS. */
  subtractValue?: number
  /** Receives the masked input, or the button that opens the dates, to set the focus there. */
  inputRef?: (input: InputHandle | null) => void
}
