import { Networking, TurboModuleRegistry, type TurboModule } from 'react-native'
import { splitCookies } from './splitCookies'

export type Cookie = { value: string }
export type Cookies = Record<string, Cookie>

export type CookieStore = {
  /** The cookies that a request to the address carries. */
  get: (url: string) => Promise<Cookies>
  /** Rejects on Android, whose store can't be listed. */
  getAll: () => Promise<Cookies>
  getFromResponse: (url: string) => Promise<Cookies>
  /** Stores a cookie as if the address had answered with this header line. */
  setFromResponse: (url: string, line: string) => Promise<void>
  clearAll: () => Promise<void>
  clearByName: (url: string, name: string) => Promise<void>
}

interface CookieModule extends TurboModule {
  getCookieHeader: (url: string, useWebKit: boolean) => Promise<string>
  getAll: (useWebKit: boolean) => Promise<Cookies>
  setFromResponse: (url: string, line: string) => Promise<boolean>
  clearAllStores: () => Promise<boolean>
  clearByName: (url: string, name: string, useWebKit: boolean) => Promise<boolean>
}

// Absent from builds without the cookie package: then cookies work, but can't be read here.
const native = TurboModuleRegistry.get<CookieModule>('CookieManager')

// Cookies are read as text: Android's own list fails as a whole over one odd cookie of any page.
const get = async (url: string) => splitCookies((await native?.getCookieHeader(url, false)) ?? '')

/** The cookies of requests and web views. */
export const cookieStore: CookieStore = {
  get,
  getAll: async () => (await native?.getAll(false)) ?? {},
  // The requests themselves put the cookies of their answers into the store.
  getFromResponse: get,
  async setFromResponse(url, line) {
    await native?.setFromResponse(url, line)
  },
  async clearAll() {
    if (native) await native.clearAllStores()
    else await new Promise<boolean>((resolve) => Networking.clearCookies(resolve))
  },
  async clearByName(url, name) {
    await native?.clearByName(url, name, false)
  },
}
