export type Picture = {
  /** The file's place below `assets/`, without its ending. */
  file: string
  width: number
  height: number
  /** SVG elements, in the picture's own units. */
  drawing: string
  /** Pixels to a unit, one file for each; phones take the file that fits their screen. */
  densities?: number[]
}
