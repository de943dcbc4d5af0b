import { constants } from '../../foundation/config/constants'

const webUrl = /https?:\/\/\S/
const inlineImage = /data:image\/[^;]+;base64[^"]/

/** Returns the URL of a stored file. Returns web URLs and inline pictures unchanged. */
export function createMediaURL(file?: string | null) {
  const name = file ?? ''
  const isUrl = webUrl.test(name) || inlineImage.test(name)
  return isUrl ? name : `${constants.BASE_URL}/media/api/file/${name}`
}
