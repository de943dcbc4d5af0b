import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { MessageModal } from './MessageModal'

test('a button calls its own handler and leaves the dialog open', async () => {
  const [save, discard] = [jest.fn(), jest.fn()]
  render(
    <MessageModal
      isVisible
      title="Unsaved Changes"
      text="Save them?"
      buttons={[
        { caption: 'Discard', onPress: discard },
        { caption: 'Save', onPress: save },
      ]}
      accessibilityLabel="profile"
    />,
  )

  await userEvent.click(screen.getByLabelText('profile Save, button'))

  expect(save).toHaveBeenCalledTimes(1)
  expect(discard).not.toHaveBeenCalled()
  expect(screen.getByText('Save them?')).toBeTruthy()
})
