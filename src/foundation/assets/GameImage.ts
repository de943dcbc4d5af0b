import { assetAddress } from '../../platform/storage/assetAddress'
import { assets } from './assets'
import { builtInGameImages, type GameImageRecord } from './builtInGameImages'

/** Pictures of e-instant games that the app brings along. */
export const GameImage = {
  images: [] as GameImageRecord[],

  loadImage() {
    GameImage.images = builtInGameImages()
  },

  /** The game's own picture, else the built-in one, else the one for a missing picture. */
  GetImage(name: string, url?: string | null): string {
    if (url?.trim()) return url
    const builtIn = GameImage.images.find((image) => image.name === name)?.base_img
    const { noImage } = assets.internalAssets
    return builtIn ?? (noImage ? assetAddress(noImage) : '')
  },
}
