import {
  getGradientEndColor,
  getHighEmphasis,
  getLowEmphasis,
  getWithAlpha,
  mix,
  shadowColors,
} from './emphasis'

test.each([
  ['high emphasis', getHighEmphasis('#0099CC'), 'rgba(0, 153, 204, 0.87)'],
  ['low emphasis', getLowEmphasis('rgb(27, 62, 111)'), 'rgba(27, 62, 111, 0.2)'],
  ['the end of a gradient', getGradientEndColor('#0099CC'), 'rgba(0, 153, 204, 0)'],
  ['an alpha of 1', getWithAlpha('rgba(27, 62, 111, 0.2)', 1), 'rgb(27, 62, 111)'],
  ['an alpha above 1', getWithAlpha('#1B3E6F', 7), 'rgb(27, 62, 111)'],
  // Halfway between 247 and 0 is 123.5, which rounds up.
  ['a mix in equal parts', mix('#F7F9FA', '#000000', 0.5), 'rgb(124, 125, 125)'],
  ['a mix of unequal parts', mix('#000000', '#FFFFFF', 0.45), 'rgb(115, 115, 115)'],
  ['a shadow', shadowColors('#FFFFFF').string(), 'rgb(128, 128, 128)'],
])('%s gives %s', (_, color, expected) => expect(color).toBe(expected))

test('a string that isn’t a color throws an error', () => {
  expect(() => getHighEmphasis('teal-ish')).toThrow()
})
