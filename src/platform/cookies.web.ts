import type { Cookies } from './cookies'

function readCookies(): Cookies {
  const pairs = document.cookie.split('; ').filter(Boolean)
  return Object.fromEntries(
    pairs.map((pair) => {
      const [name = '', ...value] = pair.split('=')
      return [name, { value: value.join('=') }]
    }),
  )
}

/** Cookies belong to a host, whatever the port; a page sees those of its own. */
const isOwnHost = (url: string) => new URL(url, location.href).hostname === location.hostname

const expire = (name: string) => {
  document.cookie = `${name}=; path=/; max-age=0`
}

const get = async (url: string) => (isOwnHost(url) ? readCookies() : {})

export const cookieStore: (typeof import('./cookies'))['cookieStore'] = {
  get,
  getAll: async () => readCookies(),
  getFromResponse: get,
  clearAll: async () => Object.keys(readCookies()).forEach(expire),
  clearByName: async (url, name) => {
    if (isOwnHost(url)) expire(name)
  },
}
