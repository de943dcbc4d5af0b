import { constants } from '../../foundation/config/constants'
import { createMediaURL } from './createMediaURL'

test.each([
  ['rules.pdf', 'https://gateway.test/media/api/file/rules.pdf'],
  [undefined, 'https://gateway.test/media/api/file/'],
  [null, 'https://gateway.test/media/api/file/'],
  ['https://orvale.example/a b.png', 'https://orvale.example/a b.png'],
  ['data:image/png;base64,iVBORw0', 'data:image/png;base64,iVBORw0'],
  ['http://', 'https://gateway.test/media/api/file/http://'],
])('createMediaURL(%j) returns %s', (file, expected) => {
  jest.replaceProperty(constants, 'BASE_URL', 'https://gateway.test')
  expect(createMediaURL(file)).toBe(expected)
})
