import { PixelRatio } from 'react-native'

/** The bundler names only the plain file; beside it lie those for screens of double and triple density. */
export const packagedPicture: (typeof import('./packagedPicture'))['packagedPicture'] = (
  picture,
) => {
  const density = Math.min(Math.ceil(PixelRatio.get()), 3)
  if (density === 1) return picture
  const { uri, width, height } = picture as { uri: string; width: number; height: number }
  return { uri: uri.replace(/(?=\.png$)/, `@${density}x`), width, height }
}
