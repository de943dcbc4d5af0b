import { constants } from '../../foundation/config/constants'

const webAddress = /https?:\/\/\S/
const inlineImage = /data:image\/[^;]+;base64[^"]/

/** Returns the URL of a stored file. Web addresses and inline pictures stay unchanged. */
export function createMediaURL(file?: string | null) {
  const name = file ?? ''
  const isUrl = webAddress.test(name) || inlineImage.test(name)
  return isUrl ? name : `${constants.BASE_URL}/media/api/file/${name}`
}
