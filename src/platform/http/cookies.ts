import CookieManager from '@preeternal/react-native-cookie-manager'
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

// Cookies are read as text: Android's own list fails as a whole over one odd cookie of any page.
const get = async (url: string) => splitCookies(await CookieManager.getCookieHeader(url))

/** The cookies of requests and web views. */
export const cookieStore: CookieStore = {
  get,
  getAll: () => CookieManager.getAll(),
  // The requests themselves put the cookies of their answers into the store.
  getFromResponse: get,
  async setFromResponse(url, line) {
    await CookieManager.setFromResponse(url, line)
  },
  async clearAll() {
    await CookieManager.clearAllStores()
  },
  async clearByName(url, name) {
    await CookieManager.clearByName(url, name)
  },
}
