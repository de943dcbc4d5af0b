/** A browser refuses redirects only as a whole, and only to `fetch`. */
export const withoutRedirects: (typeof import('./httpRedirects'))['withoutRedirects'] = {
  adapter: ['fetch', 'xhr'],
  // With its cache, a browser would let a request wait for an equal one that has no answer yet.
  fetchOptions: { redirect: 'error', cache: 'no-store' },
}
