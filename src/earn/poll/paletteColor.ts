const palette = ['#00a8e1', '#81bd41', '#ffd200']

/** The colour of another player's answer, by its place and the id of the player's own. */
export function paletteColor(place: number, playersAnswerId: number) {
  const index = (place % 4) - (place + 1 > playersAnswerId ? 1 : 0)
  return palette[index] ?? '#ed1c2c'
}
