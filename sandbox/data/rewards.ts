import type { Clock } from '../clock.ts'

export function createRewards(_clock: Clock) {
  return {}
}
