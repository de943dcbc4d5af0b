import { rawHttp } from '../http/http'
import { showAlert } from '../views/alert'
import { copyText } from './clipboard'

export const share: (typeof import('./share'))['share'] = async ({ title, message, picture }) => {
  const files = picture === undefined ? [] : [await download(picture)]
  if (await offer({ title, text: message, files })) return

  await copyText(message)
  showAlert('Copied', 'The message is on your clipboard. Paste it wherever you want to share it.')
}

/** Whether the browser has brought up its share sheet. */
async function offer(data: ShareData & { files: File[] }) {
  const { files, ...text } = data
  try {
    await navigator.share(navigator.canShare?.({ files }) ? data : text)
    return true
  } catch (error) {
    // The player has dismissed it.
    return error instanceof DOMException && error.name === 'AbortError'
  }
}

async function download(address: string) {
  const { data } = await rawHttp.get(new URL(address).href, { responseType: 'blob' })
  const { type } = data as Blob
  const [, ending] = /\/(\w+)/.exec(type) ?? []
  // Browsers share only files whose names say what they are.
  return new File([data as Blob], `picture.${ending}`, { type })
}
