export type ValidatedField = {
  type: string
  isRequired?: boolean
  minLength?: number
  maxLength?: number
  minValue?: Date
  maxValue?: Date
}

type Rules = {
  emailValidationRegex: RegExp
  passwordValidatorSchema: { test: (password: string) => boolean }
}

export function validateField(field: ValidatedField, value: unknown, rules: Rules): boolean {
  const { type, isRequired = false } = field
  const text = typeof value === 'string' ? value : ''

  switch (type) {
    case 'email':
      return (!isRequired && !text) || rules.emailValidationRegex.test(text)
    case 'string':
      return !isRequired || (text !== '' && isWithinLength(field, text))
    case 'dateOfBirth':
      return isPresent(value) ? isWithinDates(field, value as Date) : !isRequired
    case 'password':
      return rules.passwordValidatorSchema.test(text)
    case 'phone':
    case 'radio':
      return !isRequired || isFilled(value)
    case 'address':
    case 'boolean':
      return !isRequired || isPresent(value)
    case 'check-box':
      return !isRequired || (Array.isArray(value) && value.length > 0)
    default:
      return false
  }
}

const isPresent = (value: unknown) => value !== undefined && value !== null

const isFilled = (value: unknown) =>
  isPresent(value) && value !== '' && !(Array.isArray(value) && value.length === 0)

const isWithinLength = ({ minLength, maxLength }: ValidatedField, text: string) =>
  (!minLength || text.length >= minLength) && (!maxLength || text.length <= maxLength)

const isWithinDates = ({ minValue, maxValue }: ValidatedField, date: Date) =>
  (!minValue || date > minValue) && (!maxValue || date < maxValue)
