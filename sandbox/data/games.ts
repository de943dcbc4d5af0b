import type { Clock } from '../clock.ts'

export function createGames(_clock: Clock) {
  return {}
}
