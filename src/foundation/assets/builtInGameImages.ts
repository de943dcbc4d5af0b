export type GameImageRecord = {
  /** "game" and the game's id. */
  name: string
  /** The whole picture, as a data address. */
  base_img: string
}

/** Made only when asked for, since the pictures are large. */
export const builtInGameImages = (): GameImageRecord[] => []
