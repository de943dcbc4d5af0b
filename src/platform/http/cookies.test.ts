/** @jest-environment-options {"url": "https://app.lottery.example/play/tickets/7"} */
import { cookieStore } from './cookies'

const page = 'https://app.lottery.example:8081/gateway'

test('the cookies of the page can be read, and cleared by name', async () => {
  document.cookie = 'access_token=a.b=; path=/'
  await cookieStore.setFromResponse(page, 'XSRF-TOKEN=x; path=/; secure; HttpOnly')
  await cookieStore.setFromResponse('https://elsewhere.example', 'other=x; path=/')

  expect(await cookieStore.get(page)).toEqual({
    access_token: { value: 'a.b=' },
    'XSRF-TOKEN': { value: 'x' },
  })
  expect(await cookieStore.get('https://elsewhere.example')).toEqual({})

  await cookieStore.clearByName(page, 'access_token')
  expect(Object.keys(await cookieStore.getAll())).toEqual(['XSRF-TOKEN'])
  await cookieStore.clearAll()
  expect(await cookieStore.getAll()).toEqual({})
})

test('clearAll also clears cookies of the parent domain and of deeper paths', async () => {
  document.cookie = 'site=1; path=/; domain=lottery.example'
  document.cookie = 'shop=1; path=/play'
  document.cookie = 'folder=1; path=/play/tickets/; domain=app.lottery.example'
  expect(Object.keys(await cookieStore.getAll()).sort()).toEqual(['folder', 'shop', 'site'])

  await cookieStore.clearAll()
  expect(await cookieStore.getAll()).toEqual({})
})
