import { isPhotoValid } from './isPhotoValid'

const photo = {
  uri: 'data:image/png;base64,aGVsbG8=',
  type: 'image/png',
  fileName: 'lake.png',
  fileSize: 5,
  width: 400,
  height: 200,
}

test.each([
  ['a photo of 5 MB', 'accepted', { fileSize: 5 * 1024 * 1024 }],
  ['a photo over 5 MB', 'refused', { fileSize: 5 * 1024 * 1024 + 1 }],
  ['a photo of unknown size', 'refused', { fileSize: undefined }],
  ['a photo whose type is in capital letters', 'accepted', { type: 'IMAGE/PNG' }],
  ['a WebP photo', 'refused', { type: 'image/webp' }],
  ['a photo of unknown type', 'refused', { type: '' }],
])('%s is %s', (_name, verdict, change) => {
  expect(isPhotoValid({ ...photo, ...change })).toBe(verdict === 'accepted')
})
