import { screen } from '@testing-library/react'
import { userEvent } from '@testing-library/user-event'
import { storeReview } from './storeReview'

test.each([
  ['Launched', true],
  ['Not launched', false],
  ['Failed', new Error('The review failed')],
])('in a browser, "%s" can be chosen as the outcome of a review', async (name, expected) => {
  const outcome = storeReview.request().catch((error: unknown) => error)
  await userEvent.click(screen.getByRole('button', { name }))
  expect(await outcome).toEqual(expected)
})
