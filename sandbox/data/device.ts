import type { Clock } from '../clock.ts'

export type Device = { deviceId: string; login?: string }

export function createDevice(_clock: Clock) {
  return {
    /** By device key. */
    devices: {} as Record<string, Device>,
    mayPromptForReview: true,
  }
}
