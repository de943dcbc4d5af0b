import { constants } from '../../foundation/config/constants'

const webAddress = /https?:\/\/\S/
const inlineImage = /data:image\/[^;]+;base64[^"]/

/** The address of a stored file; what is an address or a picture already stays as it is. */
export const createMediaURL = (file = '') =>
  webAddress.test(file) || inlineImage.test(file)
    ? file
    : `${constants.BASE_URL}/media/api/file/${file}`
