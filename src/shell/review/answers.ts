import { intializeAppReview } from '../../actions/appReview'
import { DeviceService } from '../../core/device/DeviceService'
import { constants } from '../../foundation/config/constants'
import { errorService } from '../../foundation/errorService'
import { SessionService } from '../../foundation/http/SessionService'
import { open } from '../../platform/addresses'
import { analytics } from '../../platform/analytics'
import { deviceInfo } from '../../platform/deviceInfo'
import type { Thunk } from '../../store/types'
import { AppReviewPkg } from './AppReviewPkg'

const logRating = (rated: boolean) => analytics.logEvent('APP_RATING', { rated, dismissed: !rated })

/** Tells the platform what came of the question. It decides when the next one may come. */
const report =
  (isAppReviewed: boolean, restartScore: boolean): Thunk<Promise<void>> =>
  async (dispatch) => {
    await DeviceService.appReviewPost({ isAppReviewed, retryPrompt: false })
    dispatch(intializeAppReview(true, restartScore)).catch(errorService.log)
  }

/** The player doesn't want to rate the app; who writes to the lottery instead has had his say. */
export const notNow =
  (isTellingUs: boolean): Thunk =>
  (dispatch) => {
    logRating(false)
    dispatch(report(false, isTellingUs)).catch(errorService.log)
  }

/** Lets the phone ask for a rating. */
export const requestReview = (): Thunk<Promise<void>> => async (dispatch) => {
  const isLaunched = await AppReviewPkg.requestReview().catch(() => undefined)
  if (isLaunched === undefined) logRating(false)
  if (!isLaunched) return

  logRating(true)
  try {
    await dispatch(report(true, true))
  } catch {
    // The session may have ended: once more with a new one.
    await SessionService.status().catch(errorService.log)
    await dispatch(report(true, true)).catch(errorService.log)
  }
}

/** Opens the app's page in its store. */
export function openStorePage() {
  const { EXTERNAL_APP_REVIEW_URL_ANDROID, EXTERNAL_APP_REVIEW_URL_IOS } = constants
  const page =
    deviceInfo.os === 'android' ? EXTERNAL_APP_REVIEW_URL_ANDROID : EXTERNAL_APP_REVIEW_URL_IOS
  open(page ?? '').catch(errorService.logException)
}
