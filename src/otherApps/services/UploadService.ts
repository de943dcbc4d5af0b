import type { CancelHolder } from '../../core/services/LoyaltyService'
import { API } from '../../foundation/http/API'
import { createPathTag } from '../../foundation/http/encode'
import type { FormBody } from '../../platform/http/FormBody'
import type { UploadProgress } from '../../platform/http/http'

const path = createPathTag('/upload/api/v1/content')

export const UploadService = {
  uploadFile(
    contentId: number | string,
    body: FormBody,
    cancelHolder: CancelHolder,
    onProgress?: (progress: UploadProgress) => void,
  ) {
    const { token, cancel } = API.createCancelToken()
    cancelHolder.cancel = cancel

    return API.post({
      url: path`${contentId}/submit`,
      body,
      headers: { 'Content-Type': 'multipart/form-data', accept: 'application/json' },
      onUploadProgress: onProgress,
      cancelToken: token,
    })
  },

  getContent: (contentId: number | string) => API.get({ url: path`${contentId}` }),
}
