import { deviceInfo } from './deviceInfo'
import type { Position } from './position'

/** Returns the URL that shows a place in the phone's own maps app. */
export function mapsUrl({ latitude, longitude }: Position) {
  const place = `${latitude},${longitude}`
  return deviceInfo.os === 'ios'
    ? `maps://?q=${place}`
    : `geo:${place}?center=${place}&q=${place}&z=16`
}
