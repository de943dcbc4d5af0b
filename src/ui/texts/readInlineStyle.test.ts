import { constants } from '../../foundation/config/constants'
import { readInlineStyle } from './readInlineStyle'

test.each([
  [
    'COLOR: Red; background-color:#ffd200',
    { color: 'rgb(255, 0, 0)', backgroundColor: 'rgb(255, 210, 0)' },
  ],
  ['font-size: 12pt !important', { fontSize: 16, lineHeight: 28 }],
  ['font-size: 250%; text-align: Center', { fontSize: 40, lineHeight: 52, textAlign: 'center' }],
  [
    "font-family: Arial, 'Jost-Bold'; font-weight: bold",
    { fontFamily: 'Jost-Bold', fontWeight: 'bold' },
  ],
  [
    'text-decoration: underline; font-style: italic',
    { textDecorationLine: 'underline', fontStyle: 'italic' },
  ],
  ['color: inherit; font-size: huge; position: fixed; background: url(https://x.y/z)', {}],
  ['constructor: y; toString: y; __proto__: y; font-size: 12px', { fontSize: 12, lineHeight: 28 }],
  [undefined, {}],
])('reads the style "%s"', (text, expected) => {
  constants.ENABLE_CUSTOM_FONT = true
  expect(readInlineStyle(text)).toEqual(expected)
})
