import { cookieStore } from './cookies'

const page = 'http://localhost:8081/gateway'

test('the cookies of the page can be read by name and cleared', async () => {
  document.cookie = 'access_token=a.b=; path=/'
  document.cookie = 'XSRF-TOKEN=x; path=/'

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
