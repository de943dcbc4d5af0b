import type { Address } from '../../core/models/app/Address'
import { formValidationRules } from '../../foundation/config/formValidationRules'
import { appDates } from '../../foundation/dates/appDates'
import type { Field } from '../../ui/forms/Field'
import { atRightEdge } from '../../ui/forms/InputIcon'
import { sizeVariables } from '../../ui/theme/variables'

export type FieldValue = string | Date | Address | undefined
export type ProfileField = Field<FieldValue>

/** The texts of a row are worked out when they are read, from the value that it has then. */
const row = (
  fields: Omit<ProfileField, 'value' | 'placeholder' | 'fieldValue'>,
  show: (value: FieldValue) => string | undefined = (value) => value && String(value),
): ProfileField => ({
  value: undefined,
  ...fields,
  get placeholder() {
    return this.label
  },
  get fieldValue() {
    return show(this.value)
  },
})

const icon = (name: string) => ({
  name,
  type: 'material' as const,
  size: sizeVariables.iconSizeDefault,
})

const phone = (isRequired: boolean) =>
  row({
    key: 'phone',
    type: 'phone',
    label: 'Phone Number',
    isRequired,
    keyboardType: 'phone-pad',
  })

const person = [
  row({ key: 'firstName', type: 'string', label: 'First Name', isRequired: true, maxLength: 30 }),
  row({ key: 'lastName', type: 'string', label: 'Last Name', isRequired: true, maxLength: 30 }),
  row({
    key: 'email',
    type: 'email',
    label: 'Email',
    isRequired: true,
    maxLength: 100,
    autoCapitalize: 'none',
    autoCorrect: false,
    keyboardType: 'email-address',
    editable: false,
    leftIcon: icon('account-circle'),
    rightIcon: { ...icon('edit'), containerStyle: atRightEdge },
  }),
  row(
    {
      key: 'dateOfBirth',
      type: 'dateOfBirth',
      label: 'Date of Birth',
      isRequired: true,
      minValue: formValidationRules.minDateOfBirth(),
      maxValue: formValidationRules.maxDateOfBirth(),
      keyboardType: 'default',
      editable: false,
      selectTextOnFocus: false,
    },
    (date) => (date instanceof Date ? appDates.formatDayMonthYear(date) : undefined),
  ),
  row({
    key: 'gender',
    type: 'radio',
    label: 'Gender',
    options: [
      { value: 'MALE', label: 'Male' },
      { value: 'FEMALE', label: 'Female' },
      { value: 'NEUTRAL', label: 'Prefer not to say' },
    ],
  }),
]

/** The fields of the profile for the second version of the sign-in, which asks for the phone. */
export const profileFieldsV2: readonly ProfileField[] = [...person, phone(true)]

export const profileFields: readonly ProfileField[] = [
  ...person,
  row({
    key: 'address',
    type: 'address',
    label: 'Address',
    numberOfLines: 4,
    multiline: true,
    isMultiline: true,
    containerStyle: { height: 95 },
  }),
  phone(false),
]

/** A copy of a row that also holds how the field stands. */
export const withState = (field: ProfileField, state: Partial<ProfileField>): ProfileField =>
  Object.assign(Object.create(null, Object.getOwnPropertyDescriptors(field)), state)
