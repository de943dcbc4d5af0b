import { Linking } from 'react-native'
import { canOpenExternally, openExternally } from './externalUrls'
import * as onPhones from './externalUrls.ts'

test.each([
  ['https://orvale.example/a', 'in a browser and on a phone', true, true],
  ['mailto:help@orvale.example', 'in a browser and on a phone', true, true],
  ['tel://5550100', 'in a browser and on a phone', true, true],
  ['orvale-lottery://home', 'only on a phone', false, true],
  ['javascript:alert(1)', 'nowhere', false, false],
  ['\n JavaScript:alert(1)', 'nowhere', false, false],
  ['data:text/html,hello', 'nowhere', false, false],
  ['file:///etc/hosts', 'nowhere', false, false],
])('%j can be opened %s', async (url, _, inBrowser, onPhone) => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true)
  expect([await canOpenExternally(url), await onPhones.canOpenExternally(url)]).toEqual([
    inBrowser,
    onPhone,
  ])
})

test('a web page opens outside the app, but a script never runs', async () => {
  const openWindow = jest.spyOn(window, 'open').mockReturnValue(null)
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)

  await openExternally('https://orvale.example')
  expect(openWindow).toHaveBeenCalledWith('https://orvale.example', '_blank', 'noopener')

  await expect(openExternally('javascript:alert(1)')).rejects.toThrow()
  await expect(onPhones.openExternally('javascript:alert(1)')).rejects.toThrow()
  expect(openWindow).toHaveBeenCalledTimes(1)
  expect(openURL).not.toHaveBeenCalled()
})
