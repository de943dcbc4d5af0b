import type { Clock } from '../clock.ts'

export function createHistory(_clock: Clock) {
  return {}
}
