import { amber, gold, letter, star, type Scene } from './frame.ts'

/** A way to earn points: coins over its name. */
export function drawActivity(scene: Scene) {
  const { width, height, deep, pale, pick } = scene
  const middle = width / 2

  const coin = (x: number, y: number, size: number) =>
    `<g filter="url(#shadow)"><circle cx="${x}" cy="${y}" r="${size}" fill="url(#gold)"/></g><circle cx="${x}" cy="${y}" r="${size * 0.8}" fill="none" stroke="${amber}" stroke-width="${size / 16}"/>${star(x, y, size * 0.55, 'fill="#fff"')}`
  const sparks = Array.from({ length: 10 }, () =>
    star(pick(width), pick(380), 7 + pick(10), `fill="${pale}" opacity=".8"`),
  )

  return `${sparks.join('')}${coin(middle - 170, 270, 62)}${coin(middle + 170, 250, 72)}${coin(middle, 220, 132)}
<rect y="404" width="${width}" height="${height - 404}" fill="${deep}" opacity=".88"/><rect y="404" width="${width}" height="6" fill="${gold}"/>
${letter(scene, { y: 508, width: width - 90, largest: 72 })}`
}
