/** @jest-environment-options {"url": "http://localhost/?shortcut=WhereToPlay"} */
import { shortcuts, type Shortcut } from './shortcuts'

const item = (title: string, url: string): Shortcut => ({ type: title, title, userInfo: { url } })
const press = (url: string) =>
  window.dispatchEvent(new CustomEvent('quickActionShortcut', { detail: url }))

test('in a browser, the URL or an event can press a shortcut', async () => {
  const [scan, findStore] = [item('Scan', 'TicketChecker'), item('Find a Store', 'WhereToPlay')]
  const onPress = jest.fn()
  const stop = shortcuts.subscribe(onPress)
  await shortcuts.setItems([scan, findStore])
  expect(await shortcuts.getInitial()).toEqual(findStore)

  press('TicketChecker')
  press('Unknown')
  stop()
  press('TicketChecker')
  expect(onPress.mock.calls).toEqual([[scan]])
})
