import { userEvent } from '@testing-library/user-event'
import { followBrowserBack } from './browserBack'

const travel = (steps: number) =>
  new Promise((resolve) => {
    window.addEventListener('popstate', resolve, { once: true })
    history.go(steps)
  })

test('the app goes back press after press, without new entries that a browser would pass over', async () => {
  let pages = 3
  followBrowserBack(() => pages-- > 0)
  await userEvent.click(document.body)
  const { length } = history

  await travel(-1)
  await travel(-1)
  expect(pages).toBe(1)
  await travel(1)
  expect(pages).toBe(1)
  expect(history.length).toBe(length)

  // The last page, then out of the app: to the entry that it began with, and on.
  await travel(-1)
  const go = jest.spyOn(history, 'go')
  await travel(-1)
  expect(go.mock.lastCall![0]).toBeLessThan(-1)
})
