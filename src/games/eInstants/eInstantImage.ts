import { GameImage } from '../../foundation/assets/GameImage'

/** The picture of a digital instant game, else the one that the app brings along for it. */
export const eInstantImage = (gameId: number | string, image?: string) =>
  image?.trim() ? image : { uri: GameImage.GetImage(`game${gameId}`) }
