import type { Clock } from '../clock.ts'

export function createAccount(_clock: Clock) {
  return {}
}
