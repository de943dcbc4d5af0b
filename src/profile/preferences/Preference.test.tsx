import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import type { ComponentProps } from 'react'
import { Preference } from './Preference'

const options = ['Always', '$50 Million', '$100 Million'].map((displayName, index) => ({
  id: index + 11,
  displayName,
  extName: 1,
}))

function showPreference(props: Partial<ComponentProps<typeof Preference>> = {}) {
  const onChoose = jest.fn()
  const row = (changes: object) => (
    <Preference
      label="Zandor"
      booleanValue
      options={options}
      onValueChange={jest.fn()}
      handlePreferenceDropdownChange={onChoose}
      {...props}
      {...changes}
    />
  )
  const { rerender } = render(row({}))
  return { onChoose, change: (changes: object) => rerender(row(changes)) }
}

const picker = () =>
  screen.queryByRole<HTMLSelectElement>('combobox', { name: 'Zandor Jackpot Estimate' })
const selectedLevel = () => picker()?.selectedOptions[0]?.text

test('a level can be chosen only while the switch is on', () => {
  const { change } = showPreference({ booleanValue: false })
  expect(picker()).toBeNull()
  change({ booleanValue: true })
  expect(selectedLevel()).toBe('Always')
})

test('the chosen level is reported by its id', async () => {
  const { onChoose } = showPreference()
  await userEvent.selectOptions(picker()!, '$50 Million')
  expect(onChoose.mock.calls).toEqual([['12']])
})

test('the picker stays the same element after a choice, and so keeps the focus', async () => {
  const { change } = showPreference({ value: options[1] })
  const initialPicker = picker()!
  await userEvent.selectOptions(initialPicker, '$100 Million')
  change({ value: options[2] })
  expect(picker()).toBe(initialPicker)
  expect(selectedLevel()).toBe('$100 Million')
})

test('the picker follows a value that a switch has changed', async () => {
  const { change } = showPreference({ value: options[1] })
  await userEvent.selectOptions(picker()!, '$100 Million')
  change({ value: options[2] })
  change({ value: { id: 1, displayName: 'on', extName: 1 } })
  expect(selectedLevel()).toBe('Always')
})
