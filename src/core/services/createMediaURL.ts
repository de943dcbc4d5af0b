import { constants } from '../../foundation/config/constants'

const webAddress = /https?:\/\/\S/
const inlineImage = /data:image\/[^;]+;base64[^"]/

/** The address of a stored file; what is an address or a picture already stays as it is. */
export function createMediaURL(file?: string | null) {
  const name = file ?? ''
  const isReady = webAddress.test(name) || inlineImage.test(name)
  return isReady ? name : `${constants.BASE_URL}/media/api/file/${name}`
}
