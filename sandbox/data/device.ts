export type Device = { deviceId: string; login?: string }

export function createDevice() {
  return {
    /** By device key. */
    devices: {} as Record<string, Device>,
    mayPromptForReview: true,
  }
}
