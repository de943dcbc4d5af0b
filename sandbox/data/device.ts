import type { Clock } from '../clock.ts'

export function createDevice(_clock: Clock) {
  return {}
}
