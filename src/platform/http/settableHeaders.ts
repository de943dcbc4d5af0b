/** Removes the headers that the app can't set. On phones, it can set all of them. */
export const settableHeaders = (headers: Record<string, string> = {}) => headers
