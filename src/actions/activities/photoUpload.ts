import { LoyaltyActionTypes as types } from '../../core/models/loyalty/LoyaltyActionTypes'
import { LoyaltyService, type PickedPhoto } from '../../core/services/app/LoyaltyService'
import type { CancelHolder, PhotoReply } from '../../core/services/LoyaltyService'
import type { ApiRejection } from '../../foundation/http/BaseAPI'
import type { UploadProgress } from '../../platform/http/http'
import { load } from '../../store/load'
import type { Thunk } from '../../store/types'

/** The key of a photo that has arrived, or that of the text which tells why it hasn't. */
export type PhotoOutcome = { mediaKey?: string; errorKey?: string }

/**
 * Uploads the photo that an activity asks for. `cancelHolder` gets the way to end the upload, which
 * counts as a failure. Answers nothing where another photo is on its way, or the player has gone.
 */
export const uploadPhotoForActivity =
  (
    activityId: number | string,
    photo: PickedPhoto,
    cancelHolder: CancelHolder,
    onProgress?: (progress: UploadProgress) => void,
  ): Thunk<Promise<PhotoOutcome | undefined>> =>
  async (dispatch, getState) => {
    if (getState().loyalty.uploading) return undefined

    let outcome: PhotoOutcome | undefined
    await dispatch(
      load(
        types.UPLOAD_PHOTO,
        () =>
          new Promise<PhotoReply>((resolve, reject) => {
            LoyaltyService.uploadPhoto(activityId, photo, cancelHolder, onProgress, resolve, reject)
          }),
        {
          toFailure: bodyOf,
          isUnreported: true,
          onSuccess: (reply?: PhotoReply) => {
            outcome = { mediaKey: reply?.mediaKey }
          },
          onFailure: (rejection) => {
            outcome = { errorKey: bodyOf(rejection)?.errorKey || 'error.media.uploadFailed' }
          },
        },
      ),
    )
    return outcome
  }

const bodyOf = ({ payload }: ApiRejection) => payload as { errorKey?: string } | undefined
