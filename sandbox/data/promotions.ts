import type { Clock } from '../clock.ts'

export function createPromotions(_clock: Clock) {
  return {}
}
