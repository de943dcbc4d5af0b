import type { Routes } from './http.ts'

/** What the app reported, newest last, and the remote configuration that it reads. */
export function createReports() {
  return {
    crashes: [] as unknown[],
    analytics: [] as unknown[],
    remoteConfig: {
      USE_NEO_NATIVE_SDK_ANDROID: false,
      USE_NEO_NATIVE_SDK_IOS: false,
      KENO_POLLING_INTERVAL: 10000,
      KENO_TIMOUT_BUFFER: 5000,
    } as Record<string, unknown>,
  }
}

type Reports = ReturnType<typeof createReports>

export function reportRoutes(reports: () => Reports): Routes {
  const keep = (kind: 'crashes' | 'analytics') => (body: unknown) => {
    reports()[kind].push(...(Array.isArray(body) ? body : [body]))
    reports()[kind].splice(0, reports()[kind].length - 500)
  }

  return {
    'GET /reports/remote-config': () => reports().remoteConfig,
    'POST /reports/crashes': ({ body }) => keep('crashes')(body),
    'POST /reports/analytics': ({ body }) => keep('analytics')(body),
  }
}
