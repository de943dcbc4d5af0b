import { storeReview } from '../../platform/device/storeReview'

/** The review that the phone itself offers, without leaving the app. */
export const AppReviewPkg = {
  /** Answers whether the player got to see the question. */
  requestReview: () => storeReview.request(),
}
