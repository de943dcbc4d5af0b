import type { Clock } from '../clock.ts'

export function createLoyalty(_clock: Clock) {
  return {}
}
