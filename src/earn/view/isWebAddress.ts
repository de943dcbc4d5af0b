/** Anything else, as a script or a file, doesn't open inside the app. */
export const isWebAddress = (address = '') => /^https?:\/\//i.test(address)
