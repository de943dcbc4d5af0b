import { errorService } from '../../../foundation/errorService'
import { uuid4 } from '../../../foundation/text/uuid'
import { deviceInfo } from '../../../platform/device/deviceInfo'
import type { UploadProgress } from '../../../platform/http/http'
import { LoyaltyService as Gateway, type CancelHolder, type PhotoReply } from '../LoyaltyService'

/** A photo as the picker hands it over. */
export type PickedPhoto = { uri: string; type: string; fileName: string }

const longestName = 40

export const LoyaltyService = {
  /** The outcome goes to the callbacks; `cancelHolder` gets the way to end the upload at once. */
  uploadPhoto(
    activityId: number | string,
    { uri, type, fileName }: PickedPhoto,
    cancelHolder: CancelHolder,
    onProgress: ((progress: UploadProgress) => void) | undefined,
    onSuccess: (reply: PhotoReply) => void,
    onFailure: (rejection: unknown) => void,
  ) {
    const file = {
      name: shortName(fileName),
      type,
      uri: deviceInfo.os === 'android' ? uri : uri.replace('file://', ''),
    }
    Gateway.uploadPhoto(activityId, { file }, cancelHolder, onProgress, onSuccess, (rejection) => {
      onFailure(rejection)
      errorService.logException(rejection)
    })
  },
}

function shortName(fileName: string) {
  if (fileName.length <= longestName) return fileName
  return `${uuid4().replaceAll('-', '')}.${fileName.split('.').at(-1)}`
}
