/** Whether a URL can open inside the app, unlike scripts and files. */
export const isWebUrl = (url = '') => /^https?:\/\//i.test(url)
