import { constants } from '../../foundation/config/constants'
import type { Position } from '../../platform/device/position'
import type { Region } from '../../platform/views/MapView'

/** The part of the map around a place; around the lottery's own where that lies outside its area. */
export function regionAround({ latitude, longitude }: Partial<Position> = {}): Region {
  const { DEFAULT_LATITUDE, MIN_LATITUDE, MAX_LATITUDE } = constants
  const { DEFAULT_LONGITUDE, MIN_LONGITUDE, MAX_LONGITUDE } = constants
  return {
    latitude: keepWithin(latitude, DEFAULT_LATITUDE, MIN_LATITUDE, MAX_LATITUDE),
    longitude: keepWithin(longitude, DEFAULT_LONGITUDE, MIN_LONGITUDE, MAX_LONGITUDE),
    latitudeDelta: 0.03,
    longitudeDelta: 0.014,
  }
}

type Setting = string | undefined

function keepWithin(value: number | undefined, start: Setting, least: Setting, greatest: Setting) {
  const isOutside = least && greatest && !(Number(least) <= value! && value! <= Number(greatest))
  return value === undefined || isOutside ? Number(start) || 0 : value
}
