const palette = ['#00a8e1', '#81bd41', '#ffd200']

/**
 * Returns the color of an answer that isn't the player's own. `index` is its position on the page.
 * The player's answer is skipped, on the assumption that its id is its position counted from 1.
 */
export function getPaletteColor(index: number, playersAnswerId: number) {
  const paletteIndex = (index % 4) - (index + 1 > playersAnswerId ? 1 : 0)
  return palette[paletteIndex] ?? '#ed1c2c'
}
