const typesByExtension: Record<string, string> = {
  gif: 'image/gif',
  jpeg: 'image/jpeg',
  jpg: 'image/jpeg',
  mp3: 'audio/mpeg',
  mp4: 'video/mp4',
  pdf: 'application/pdf',
  png: 'image/png',
}

/** The last part of an address without its query; an inline picture has none. */
function nameInAddress(address: string) {
  const { protocol, pathname } = new URL(address)
  if (protocol === 'data:') return 'image'

  const name = pathname.split('/').at(-1) ?? ''
  try {
    return decodeURIComponent(name)
  } catch {
    return name // Holds a "%" that stands for itself.
  }
}

const mimeInAddress = (address: string) => /^data:([^;,]+)/.exec(address)?.[1]

/** What a download is called in its folder, and its type as far as one can tell. */
export function downloadName(address: string, fileName?: string, mimeType?: string) {
  const wanted = fileName || nameInAddress(address) || 'download'
  // A reward's title may hold a slash, which would lead to another folder.
  const name = wanted.replace(/[/\\:\p{Cc}]/gu, '_')
  const type = mimeType || mimeInAddress(address)

  if (name.includes('.')) {
    const extension = name.slice(name.lastIndexOf('.') + 1).toLowerCase()
    return { name, mime: type ?? typesByExtension[extension] }
  }
  const extension = Object.keys(typesByExtension).findLast((one) => typesByExtension[one] === type)
  return { name: extension ? `${name}.${extension}` : name, mime: type }
}
