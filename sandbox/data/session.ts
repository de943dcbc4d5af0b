import type { Clock } from '../clock.ts'

export function createSession(_clock: Clock) {
  return {}
}
