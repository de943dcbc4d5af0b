import type { Clock } from '../clock.ts'

export function createSite(_clock: Clock) {
  return {}
}
