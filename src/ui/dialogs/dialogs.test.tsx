import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import type { ReactElement } from 'react'
import { copyText } from '../../platform/clipboard'
import { endAnimations } from '../../testing/endAnimations'
import { Button } from '../Button'
import { ErrorModal } from './ErrorModal'
import { Popup } from './Popup'

jest.mock('../../platform/clipboard')

/** Shows a dialog to the end of its fading in, which is when it hears the back key. */
function show(dialog: ReactElement) {
  render(dialog)
  endAnimations()
}

test.each([
  ['error.unavailable.okButton', 'OK'],
  ['Your code has expired.', 'Your code has expired.'],
])('the reason %s of a failure reads "%s"', (reason, text) => {
  show(<ErrorModal isVisible title="Sorry" reason={reason} />)
  expect(screen.getByRole('dialog', { name: `Sorry. ${text}` })).toBeTruthy()
  expect(screen.getByTestId('errorModal reason, text').textContent).toBe(text)
  expect(screen.getAllByRole('button').map((button) => button.textContent)).toEqual(['OK'])
})

test('the cause of a failure can be copied, and the dialog stays until it is answered', async () => {
  jest.mocked(copyText).mockResolvedValue()
  const onPress = jest.fn()
  show(
    <ErrorModal
      isVisible
      title="Sorry"
      exception="TypeError: no answers"
      stacktrace="at submit (survey.ts:12)"
      onPress={onPress}
    />,
  )

  await userEvent.click(screen.getByRole('button', { name: 'Copy Stacktrace' }))
  expect(copyText).toHaveBeenCalledWith('at submit (survey.ts:12)')
  expect(onPress).not.toHaveBeenCalled()
  screen.getByText('TypeError: no answers')

  await userEvent.click(screen.getByRole('button', { name: 'OK' }))
  await userEvent.keyboard('{Escape}')
  expect(onPress).toHaveBeenCalledTimes(2)
})

test("the back key closes a pop-up, whose content is the caller's", async () => {
  const [onClose, onRetry] = [jest.fn(), jest.fn()]
  show(
    <Popup isVisible onClose={onClose} accessibilityLabel="retry">
      <Button onPress={onRetry}>Try again</Button>
    </Popup>,
  )
  screen.getByRole('dialog', { name: 'retry, modal' })

  await userEvent.click(screen.getByRole('button', { name: 'Try again' }))
  expect(onRetry).toHaveBeenCalledTimes(1)
  expect(onClose).not.toHaveBeenCalled()
  await userEvent.keyboard('{Escape}')
  expect(onClose).toHaveBeenCalledTimes(1)
})
