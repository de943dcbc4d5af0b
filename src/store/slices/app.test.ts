import { app, hideError, initialState, showError, showSuspendedError } from './app'

test('a closed error dialog leaves nothing for the next one', () => {
  const openDialog = app(
    undefined,
    showError({
      message: 'No',
      buttonText: 'Go',
      linkTitle: 'Help',
      linkPath: { path: 'Help' },
      onClose: () => {},
    }),
  )
  expect(openDialog).toMatchObject({
    toggleError: true,
    errorMessage: 'No',
    errorDismissible: true,
  })
  expect(app(openDialog, hideError())).toEqual(initialState())
})

test.each([
  ['removes the comma after the email', 'ann@orvale.test, ', 'ann@orvale.test'],
  ['shows the email', 'ann@orvale.test', 'ann@orvale.test'],
  ['also opens without an email', undefined, ''],
])('the dialog for a suspended account %s', (_name, receivedEmail, email) => {
  expect(app(undefined, showSuspendedError(receivedEmail))).toMatchObject({
    showSuspendedModal: true,
    email,
  })
})
