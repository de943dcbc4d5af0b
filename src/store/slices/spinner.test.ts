import { recordingStore } from '../../testing/recordingStore'
import { toggleSpinner } from './spinner'

test.each([
  [
    { spinning: true, label: 'Saving' },
    { spinning: true, label: 'Saving' },
  ],
  [
    { spinning: true, label: '' },
    { spinning: true, label: 'Loading' },
  ],
  [undefined, { spinning: undefined, label: 'Loading' }],
])('%p shows the spinner as %p', (change, spinner) => {
  const { dispatch, getState } = recordingStore({ spinner: { spinning: true, label: 'Loading' } })
  dispatch(toggleSpinner(change))
  expect(getState().spinner).toEqual(spinner)
})
