import type { Clock } from '../clock.ts'

export function createVendor(_clock: Clock) {
  return {}
}
