import { constants } from '../../foundation/config/constants'
import { readInlineStyle } from './readInlineStyle'

test.each([
  [
    'reads colors, whatever the case of their names',
    'COLOR: Red; background-color:#ffd200',
    { color: 'rgb(255, 0, 0)', backgroundColor: 'rgb(255, 210, 0)' },
  ],
  ['reads a size in pt', 'font-size: 12pt !important', { fontSize: 16, lineHeight: 28 }],
  [
    'reads a size in percent, and the alignment',
    'font-size: 250%; text-align: Center',
    { fontSize: 40, lineHeight: 52, textAlign: 'center' },
  ],
  [
    'reads the first font that the app has, and the weight',
    "font-family: Arial, 'Jost-Bold'; font-weight: bold",
    { fontFamily: 'Jost-Bold', fontWeight: 'bold' },
  ],
  [
    'reads underlines and italics',
    'text-decoration: underline; font-style: italic',
    { textDecorationLine: 'underline', fontStyle: 'italic' },
  ],
  [
    'skips unknown values and properties',
    'color: inherit; font-size: huge; position: fixed; background: url(https://x.y/z)',
    {},
  ],
  [
    'skips properties with the name of an object’s member',
    'constructor: y; toString: y; __proto__: y; font-size: 12px',
    { fontSize: 12, lineHeight: 28 },
  ],
  ['returns no styles without an attribute', undefined, {}],
])('%s', (_, text, expected) => {
  constants.ENABLE_CUSTOM_FONT = true
  expect(readInlineStyle(text)).toEqual(expected)
})
