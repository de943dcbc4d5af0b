import { GameImage } from '../../foundation/assets/GameImage'

/** Returns a digital instant game's own picture, or the packaged one if it has none. */
export const getEInstantImage = (gameId: number | string, image?: string) =>
  image?.trim() ? image : { uri: GameImage.GetImage(`game${gameId}`) }
