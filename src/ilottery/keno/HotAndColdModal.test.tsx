import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import type { DrawnNumber } from '../../core/models/games/DrawResult'
import { HotAndColdModal } from './HotAndColdModal'
import { numbersOfType } from './numbersOfType'

const results: DrawnNumber[] = [
  { type: 'HOT', order: 3, data: '41' },
  { type: 'COLD', order: 1, data: '80' },
  { type: 'HOT', order: 1, data: '07' },
  { type: 'HOT', order: 2, data: '12' },
]

function openNumbers(coldNumbers: number[]) {
  const onClose = jest.fn()
  const hotNumbers = numbersOfType(results, 'HOT')
  const { baseElement } = render(
    <HotAndColdModal isVisible {...{ hotNumbers, coldNumbers, onClose }} />,
  )
  return { onClose, text: baseElement.textContent }
}

test('the card shows the numbers in order', () => {
  const { text } = openNumbers(numbersOfType(results, 'COLD'))
  expect(text).toMatch(/Hot Numbers71241Cold Numbers80Based on the last 100 draws/)
})

test('only its close button closes the card', async () => {
  const { onClose } = openNumbers(numbersOfType(results, 'COLD'))
  await userEvent.click(screen.getByText('Cold Numbers'))
  expect(onClose).not.toHaveBeenCalled()
  await userEvent.click(screen.getByRole('button', { name: 'Close', hidden: true }))
  expect(onClose).toHaveBeenCalledTimes(1)
})

test('without cold numbers, the card is hidden', () => {
  expect(openNumbers([]).text).toBe('')
})
