const webPage = /^https?:\/\//i
const externalScheme = /^(mailto|tel):/i

export const canOpenExternally: (typeof import('./externalUrls'))['canOpenExternally'] = async (
  url,
) => webPage.test(url) || externalScheme.test(url)

export const openExternally: (typeof import('./externalUrls'))['openExternally'] = async (url) => {
  if (webPage.test(url)) window.open(url, '_blank', 'noopener')
  else if (externalScheme.test(url)) window.location.assign(url)
  else throw new Error('No app can open this address')
}
