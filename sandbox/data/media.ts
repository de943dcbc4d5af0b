import type { Clock } from '../clock.ts'

export function createMedia(_clock: Clock) {
  return {}
}
