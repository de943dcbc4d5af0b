import { userEvent } from '@testing-library/user-event'
import { onBackButton } from './backButton'

test('the last listener is asked first, the others only when it passes', async () => {
  const asked: string[] = []
  const listen = (name: string, answer: boolean | undefined) =>
    onBackButton(() => {
      asked.push(name)
      return answer
    })
  const stops = [listen('screen', true), listen('menu', undefined), listen('dialog', true)]

  await userEvent.keyboard('{Escape}')
  expect(asked).toEqual(['dialog'])

  stops[2]!()
  stops[2]!()
  await userEvent.keyboard('{Escape}')
  expect(asked).toEqual(['dialog', 'menu', 'screen'])

  stops.forEach((stop) => stop())
  await userEvent.keyboard('{Escape}')
  expect(asked).toHaveLength(3)
})
