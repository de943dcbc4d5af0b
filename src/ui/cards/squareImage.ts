import { assets } from '../../foundation/assets/assets'
import type { CardImage } from './CardCover'

/** Returns a card's picture as a square, or a packaged picture if the card has none. */
export const squareImage = (image: string | undefined, side: number): CardImage => ({
  uri: image?.trim() ? image : assets.internalAssets.noImage,
  height: side,
  isSquare: true,
})
