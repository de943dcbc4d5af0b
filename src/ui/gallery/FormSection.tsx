import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Address } from '../../core/models/app/Address'
import { appDates } from '../../foundation/dates/appDates'
import { readBracketMask } from '../../foundation/text/applyBracketMask'
import type { Field } from '../forms/Field'
import { FieldRenderer } from '../forms/FieldRenderer'
import { Input } from '../forms/Input'
import { InputPicker } from '../forms/InputPicker'
import { SearchableDropDown } from '../forms/SearchableDropDown'
import { CustomIconTypes } from '../icons/CustomIconTypes'
import { spacingVariables } from '../theme/variables'
import { Example } from './Example'

type Value = string | boolean | Date | Address | undefined

const longLabel = 'Name as shown on your identity card'

/** Every kind of field, as a form describes it. */
const fields: Field<Value>[] = [
  { key: 'firstName', type: 'string', label: 'First Name', isRequired: true, maxLength: 30 },
  { key: 'cardName', type: 'string', label: longLabel },
  {
    key: 'email',
    type: 'email',
    label: 'Email',
    keyboardType: 'email-address',
    autoCapitalize: 'none',
    leftIcon: { name: 'account-circle', type: 'material' },
  },
  { key: 'password', type: 'password', label: 'Password', autoCapitalize: 'none' },
  { key: 'phone', type: 'phone', label: 'Phone Number', keyboardType: 'phone-pad' },
  {
    key: 'dateOfBirth',
    type: 'dateOfBirth',
    label: 'Date of Birth',
    isRequired: true,
    editable: false,
    minValue: new Date(1906, 0, 1),
    maxValue: new Date(2008, 0, 1),
  },
  {
    key: 'gender',
    type: 'radio',
    label: 'Gender',
    description: 'Tells us which offers to show first.',
    options: [
      { value: 'MALE', label: 'Male' },
      { value: 'FEMALE', label: 'Female' },
      { value: 'NEUTRAL', label: 'Prefer not to say' },
    ],
  },
  {
    key: 'address',
    type: 'address',
    label: 'Address',
    multiline: true,
    numberOfLines: 4,
    containerStyle: { height: 95 },
  },
  {
    key: 'news',
    type: 'boolean',
    label: 'Send me news of games, drawings and rewards, at most once a week',
  },
  { key: 'ticketNumber', type: 'ticket', placeholder: '000-000000-000', keyboardType: 'phone-pad' },
  { key: 'entryCode', type: 'entryCode', placeholder: '000-000000-000', keyboardType: 'phone-pad' },
  { key: 'drawTicket', type: 'drawTicket', placeholder: '00000-00000-00000-00000-00000' },
  {
    key: 'letterTicket',
    type: 'drawTicketWithCharacters',
    placeholder: 'AB-000000',
    minLength: 8,
  },
  { key: 'quickCard', type: 'quickCard', placeholder: '0000000000' },
]

const letterMask = readBracketMask('[AA]-[000000]')

const jackpots = ['$20 million', '$100 million', '$500 million'].map((label, value) => ({
  label,
  value,
}))

const countries = ['Canada', 'Mexico', 'Jamaica', 'Saint Helena, Ascension and Tristan da Cunha']
  .concat(Array.from({ length: 200 }, (_, index) => `Island ${index + 1}`))
  .map((name, id) => ({ id, name }))

export function FormSection() {
  return (
    <>
      <Example caption="Input">
        <Inputs />
      </Example>
      <Example caption="FieldRenderer">
        <Form />
      </Example>
      <Example caption="InputPicker">
        <View style={styles.form}>
          <InputPicker
            data={jackpots}
            placeHolder="--Select--"
            label="Jackpot Estimate"
            accessibilityLabel="Jackpot"
          />
          <InputPicker data={jackpots} defaultSelection={jackpots[1]} accessibilityLabel="Chosen" />
        </View>
      </Example>
      <Example caption="SearchableDropDown">
        <SearchableDropDown items={countries} placeholder="Country*" onItemSelect={() => {}} />
      </Example>
    </>
  )
}

function Inputs() {
  const [text, setText] = useState('')
  const typed = { value: text, onChangeText: setText }
  const lock = { name: CustomIconTypes.lock, type: 'material' } as const

  return (
    <View>
      <Input label="Last Name" {...typed} />
      <Input
        label="With icons"
        leftIcon={{ name: CustomIconTypes.user }}
        rightIcon={lock}
        {...typed}
      />
      <Input label="Filled" value="Featherstonehaugh-Montgomery" />
      <Input label="Disabled" value="Featherstonehaugh-Montgomery" rightIcon={lock} disabled />
      <Input label="Zip Code" value="1234" error errorText="Please enter a valid Zip Code" />
      <Input
        label="Ticket Number"
        value="12"
        error
        errorText="Please enter a valid Ticket Number: it is below the barcode, has twelve digits and begins with the number of the game"
      />
    </View>
  )
}

function Form() {
  const [values, setValues] = useState<Record<string, Value>>({})

  return (
    <View style={styles.form}>
      {fields.map((field) => {
        const value = values[field.key]
        const fieldValue =
          value instanceof Date ? appDates.formatDayMonthYear(value) : value && String(value)
        return (
          <FieldRenderer
            key={field.key}
            field={{ ...field, value, fieldValue: fieldValue || '' }}
            accessibilityLabel={field.label ?? field.key}
            maskKey="[000]-[000000]-[000]"
            maskArray={letterMask}
            onChange={(changed) => setValues({ ...values, [field.key]: changed })}
          />
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({ form: { gap: spacingVariables.vs1 } })
