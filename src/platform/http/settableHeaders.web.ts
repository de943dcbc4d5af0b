/** A browser names itself: pages must not. */
export const settableHeaders: (typeof import('./settableHeaders'))['settableHeaders'] = (
  headers = {},
) =>
  Object.fromEntries(
    Object.entries(headers).filter(([name]) => name.toLowerCase() !== 'user-agent'),
  )
