/** What the lottery steers the running app with, and what the app reports, newest last. */
export function createOperations() {
  return {
    remoteConfig: {
      USE_NEO_NATIVE_SDK_ANDROID: false,
      USE_NEO_NATIVE_SDK_IOS: false,
      KENO_POLLING_INTERVAL: 10000,
      KENO_TIMOUT_BUFFER: 5000,
    } as Record<string, unknown>,
    crashes: [] as unknown[],
    analytics: [] as unknown[],
  }
}
