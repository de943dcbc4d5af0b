export const webViewUserAgent: (typeof import('./webViewUserAgent'))['webViewUserAgent'] =
  async () => navigator.userAgent
