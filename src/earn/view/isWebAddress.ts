/** Returns whether an address can open inside the app, unlike scripts and files. */
export const isWebAddress = (address = '') => /^https?:\/\//i.test(address)
