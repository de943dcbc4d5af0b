import type { Clock } from '../clock.ts'

export function createTickets(_clock: Clock) {
  return {}
}
