/** A browser refuses redirects only as a whole, and only to `fetch`. */
export const withoutRedirects: (typeof import('./httpRedirects'))['withoutRedirects'] = {
  adapter: ['fetch', 'xhr'],
  fetchOptions: { redirect: 'error' },
}
