import type { Clock } from '../clock.ts'

export function createProfile(_clock: Clock) {
  return {}
}
