import { Networking, TurboModuleRegistry, type TurboModule } from 'react-native'

export type Cookie = { value: string }
export type Cookies = Record<string, Cookie>

export type CookieStore = {
  /** The cookies that a request to the address carries. */
  get: (url: string) => Promise<Cookies>
  /** Rejects on Android, whose store can't be listed. */
  getAll: () => Promise<Cookies>
  getFromResponse: (url: string) => Promise<Cookies>
  clearAll: () => Promise<void>
  clearByName: (url: string, name: string) => Promise<void>
}

interface CookieModule extends TurboModule {
  getCookies: (url: string, useWebKit: boolean) => Promise<Cookies>
  getAll: (useWebKit: boolean) => Promise<Cookies>
  clearAllStores: () => Promise<boolean>
  clearByName: (url: string, name: string, useWebKit: boolean) => Promise<boolean>
}

// Absent from builds without the cookie package: then cookies work, but can't be read here.
const native = TurboModuleRegistry.get<CookieModule>('CookieManager')

const get = async (url: string) => (await native?.getCookies(url, false)) ?? {}

/** The cookies of requests and web views. */
export const cookieStore: CookieStore = {
  get,
  getAll: async () => (await native?.getAll(false)) ?? {},
  // The requests themselves put the cookies of their answers into the store.
  getFromResponse: get,
  async clearAll() {
    if (native) await native.clearAllStores()
    else await new Promise<boolean>((resolve) => Networking.clearCookies(resolve))
  },
  async clearByName(url, name) {
    await native?.clearByName(url, name, false)
  },
}
