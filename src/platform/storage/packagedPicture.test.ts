import { PixelRatio } from 'react-native'
import { packagedPicture } from './packagedPicture'

const plain = { uri: '/assets/logo.4f2a.png', width: 240, height: 120 }

test.each([
  [1, '/assets/logo.4f2a.png'],
  [1.5, '/assets/logo.4f2a@2x.png'],
  [3, '/assets/logo.4f2a@3x.png'],
  [3.5, '/assets/logo.4f2a@3x.png'],
])('on a screen of density %s, a browser gets %s', (density, uri) => {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(density)
  expect(packagedPicture(plain)).toEqual({ ...plain, uri })
})
