import Color from 'color'

/** From 1 to 21, as the web's accessibility rules count it; small text needs 4.5. */
export function contrast(foreground: string, background: string) {
  const ground = Color(background)
  const drawn = Color(foreground)
  return ground.mix(drawn.alpha(1), drawn.alpha()).contrast(ground)
}
