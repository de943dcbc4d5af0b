import { PixelRatio } from 'react-native'

type Picture = { uri: string; width: number; height: number }

/** The bundler names only the plain file; beside it lie those for screens of double and triple density. */
export const packagedPicture: (typeof import('./packagedPicture'))['packagedPicture'] = (
  picture,
) => {
  const suited = forDensity(picture as Picture, Math.min(Math.ceil(PixelRatio.get()), 3))
  setTimeout(fetchAhead, afterStartMs, suited.uri)
  return suited
}

const forDensity = (picture: Picture, density: number) =>
  density === 1 ? picture : { ...picture, uri: picture.uri.replace(/(?=\.png$)/, `@${density}x`) }

const afterStartMs = 2000

/** A phone has all pictures from the start. Here, too, none is to appear late or be missing offline. */
function fetchAhead(uri: string) {
  const image = new Image()
  image.fetchPriority = 'low'
  image.src = uri
}
