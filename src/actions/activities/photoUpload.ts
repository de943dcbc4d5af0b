import { LoyaltyActionTypes as types } from '../../core/models/loyalty/LoyaltyActionTypes'
import { LoyaltyService, type PickedPhoto } from '../../core/services/app/LoyaltyService'
import type { CancelHolder, PhotoReply } from '../../core/services/LoyaltyService'
import type { ApiRejection } from '../../foundation/http/BaseAPI'
import type { UploadProgress } from '../../platform/http'
import { REQUEST, SUCCESS } from '../../store/actionTypes'
import { failure } from '../../store/load'
import type { Thunk } from '../../store/types'

/**
 * Uploads the photo that an activity asks for, unless one is on its way. The outcome goes to the
 * callbacks; `cancelHolder` gets the way to end the upload, which counts as a failure.
 */
export const uploadPhotoForActivity =
  (
    activityId: number | string,
    photo: PickedPhoto,
    cancelHolder: CancelHolder,
    onProgress: ((progress: UploadProgress) => void) | undefined,
    onSuccess: (reply: PhotoReply) => void,
    onFailure: () => void,
  ): Thunk =>
  (dispatch, getState) => {
    if (getState().loyalty.uploading) return

    dispatch({ type: REQUEST(types.UPLOAD_PHOTO) })
    LoyaltyService.uploadPhoto(
      activityId,
      photo,
      cancelHolder,
      onProgress,
      (reply) => {
        dispatch({ type: SUCCESS(types.UPLOAD_PHOTO) })
        onSuccess(reply)
      },
      (rejection) => {
        dispatch(failure(types.UPLOAD_PHOTO, (rejection as ApiRejection).payload))
        onFailure()
      },
    )
  }
