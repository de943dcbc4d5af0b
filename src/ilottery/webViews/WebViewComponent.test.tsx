import { act, render, screen, waitFor } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { createRef, type ComponentProps } from 'react'
import { errorService } from '../../foundation/errorService'
import { actAsPage } from '../../testing/actAsPage'
import { withSandbox } from '../../testing/sandbox'
import { WebViewComponent, type WebViewComponentRef } from './WebViewComponent'

const sandbox = withSandbox()
const address = 'https://site.test/Page'
const call = (name: string, data?: unknown) => ({ type: 'mvmaFunctionInvocation', name, data })

beforeEach(() => {
  jest.spyOn(errorService, 'logException').mockImplementation()
  jest.spyOn(errorService, 'log').mockImplementation()
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

async function show(props: Partial<ComponentProps<typeof WebViewComponent>> = {}) {
  render(<WebViewComponent source={{ uri: address }} {...props} />)
  return actAsPage(address)
}

test.each([
  ['a call', call('close', '{}'), ['close {}', 'message']],
  ['a message of another kind', { type: 'ngFwMessage' }, ['message']],
  ['a call that fails', call('fail'), []],
  ['a call of nothing', call('open'), []],
  ['a call of what every record has', call('toString'), []],
  ['no JSON text', 'close', []],
])('%s', async (_, message, expected) => {
  const heard: string[] = []
  const page = await show({
    mvma: {
      close: async (data) => void heard.push(`close ${String(data)}`),
      fail: () => Promise.reject(new Error('Out of order')),
    },
    onMessage: () => void heard.push('message'),
  })
  page.say(message)

  await new Promise(setImmediate)
  expect(heard).toEqual(expected)
  expect(errorService.logException).toHaveBeenCalledTimes(expected.length ? 0 : 1)
})

test.each([true, false])('a page, trusted: %s, cannot fill the reports', async (isTrusted) => {
  const page = await show({ isTrusted: () => isTrusted })
  for (let message = 0; message < 50; message++) page.say(call(`advertisement ${message}`))

  await new Promise(setImmediate)
  const { log, logException } = jest.mocked(errorService)
  expect(log.mock.calls.length + logException.mock.calls.length).toBe(5)
})

test('a second press does nothing while the first is being answered', async () => {
  let answer = () => {}
  const buy = jest.fn(() => new Promise<void>((resolve) => (answer = resolve)))
  const page = await show({ mvma: { buy } })
  page.say(call('buy', '500'))
  page.say(call('buy', '500'))
  expect(buy).toHaveBeenCalledTimes(1)

  answer()
  await new Promise(setImmediate)
  page.say(call('buy', '500'))
  expect(buy).toHaveBeenCalledTimes(2)
})

test('whom the app does not trust is not heard', async () => {
  const close = jest.fn()
  const page = await show({
    mvma: { close },
    onMessage: close,
    isTrusted: (sender) => sender.startsWith('https://vendor.test'),
  })
  page.say(call('close', 'secret'))

  await new Promise(setImmediate)
  expect(close).not.toHaveBeenCalled()
  expect(JSON.stringify(jest.mocked(errorService.log).mock.calls)).not.toContain('secret')
})

test.each([
  ['GamesApp', 'https://site.test/GamesApp', 'click', false],
  ['GamesApp', 'https://site.test/Other', 'click', true],
  ['GamesApp', 'https://site.test/Other', 'formsubmit', false],
  ['(unreadable', 'https://site.test/Other', 'click', false],
])('with links to %s alone, %s by %s is stopped: %s', async (filter, url, kind, isStopped) => {
  const onExternalRegex = jest.fn()
  const onLoadStart = jest.fn()
  const page = await show({ externalRegex: filter, onExternalRegex, onLoadStart })
  page.lead(url, kind)

  expect(onExternalRegex).toHaveBeenCalledTimes(isStopped ? 1 : 0)
  expect(onLoadStart).toHaveBeenCalledTimes(isStopped ? 1 : 2)
})

test('a page that does not answer can be asked for again', async () => {
  jest.useFakeTimers()
  const onLoadStart = jest.fn()
  render(<WebViewComponent source={{ uri: address }} onLoadStart={onLoadStart} />)
  expect(screen.getByRole('progressbar')).toBeTruthy()

  act(() => jest.advanceTimersByTime(12_000))
  expect(screen.getByRole('alert').textContent).toMatch('This is taking long')
  act(() => screen.getByRole('button', { name: 'Try again' }).click())
  expect(onLoadStart).toHaveBeenCalledTimes(2)
  expect(screen.queryByRole('alert')).toBeNull()
})

test('what an address answers is shown as a page, once it answers', async () => {
  sandbox.fail({ path: '/terms', status: 503, times: 1 })
  sandbox.fail({ path: '/terms', status: 200, body: '<p>All rules</p>' })
  render(<WebViewComponent isHtml source={{ uri: '/terms' }} />)

  expect((await screen.findByRole('alert')).textContent).toMatch('Unable to load the content!')
  await userEvent.click(screen.getByRole('button', { name: 'Try again' }))
  const frame = await screen.findByTitle<HTMLIFrameElement>('Page')
  await waitFor(() => expect(frame.srcdoc).toContain('<body><p>All rules</p></body>'))
})

test('without a connection the page comes back by itself', async () => {
  const onLine = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  sandbox.fail({ path: '/terms', status: 503, times: 1 })
  render(<WebViewComponent isHtml source={{ uri: '/terms' }} />)
  expect((await screen.findByRole('alert')).textContent).toMatch('You are offline')

  sandbox.fail({ path: '/terms', status: 200, body: '<p>All rules</p>' })
  onLine.mockReturnValue(true)
  act(() => void window.dispatchEvent(new Event('online')))
  await screen.findByTitle('Page')
})

test.each([
  ['app.greet', { name: 'Ann' }, ['Ann']],
  ['app.greet(secret)', { name: 'Ann' }, []],
  ['app["greet"]', { name: 'Ann' }, []],
])('the app calls %s of the page', async (name, data, expected) => {
  const heard: string[] = []
  const app = { greet: (person: { name: string }) => void heard.push(person.name) }
  Object.assign(window, { app })
  const view = createRef<WebViewComponentRef>()
  render(<WebViewComponent ref={view} source={{ uri: address }} />)
  jest.spyOn(view.current!.webview!, 'injectJavaScript').mockImplementation((script) => {
    document.head.append(Object.assign(document.createElement('script'), { textContent: script }))
  })

  view.current!.invokeFunctionInWebview(name, data)
  expect(heard).toEqual(expected)
})
