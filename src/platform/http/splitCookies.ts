import type { Cookies } from './cookies'

/** The cookies in the text that a request would send of them. */
export function splitCookies(header: string): Cookies {
  const pairs = header.split(/;\s*/).filter(Boolean)
  return Object.fromEntries(
    pairs.map((pair) => {
      const [name = '', ...value] = pair.split('=')
      return [name, { value: value.join('=') }]
    }),
  )
}
