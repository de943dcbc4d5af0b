import { palette } from './palette.ts'
import type { Picture } from './Picture.ts'
import { icon } from './shapes.ts'

/** Symbols for the app icon's menu. iOS colors them itself, and Android adds a background. */
const shortcut = (name: string, shape: string): Picture[] => [
  {
    file: `shortcuts/${name}`,
    width: 35,
    height: 35,
    drawing: icon(shape, 17.5, 17.5, 30, palette.navy),
  },
  {
    file: `shortcuts/${name}-android`,
    width: 432,
    height: 432,
    densities: [1],
    drawing: icon(shape, 216, 216, 190, palette.white),
  },
]

export const shortcuts: Picture[] = [
  ...shortcut('scanticket', 'own-scan'),
  ...shortcut('retailer', 'storefront-outline'),
  ...shortcut('winning', 'trophy-outline'),
  ...shortcut('playnow', 'play-circle-outline'),
]
