import { canOpen, open } from './addresses'

test.each([
  ['https://orvale.example/a', true],
  ['mailto:help@orvale.example', true],
  ['tel://5550100', true],
  ['orvale-lottery://home', false],
  ['javascript:alert(1)', false],
  ['', false],
])('%s can be opened: %s', async (url, expected) => {
  expect(await canOpen(url)).toBe(expected)
})

test('a page opens beside the app, a script never runs', async () => {
  const openWindow = jest.spyOn(window, 'open').mockReturnValue(null)

  await open('https://orvale.example')
  expect(openWindow).toHaveBeenCalledWith('https://orvale.example', '_blank', 'noopener')

  await expect(open('javascript:alert(1)')).rejects.toThrow()
  expect(openWindow).toHaveBeenCalledTimes(1)
})
