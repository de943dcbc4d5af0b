import { assets } from '../../foundation/assets/assets'
import { constants } from '../../foundation/config/constants'
import type { RootState } from '../../store/types'

/** Returns whether to show the tour, which the player has neither finished nor skipped. */
export function isTourDue({ virtualtour: { completedTour, skippedTour } }: RootState) {
  const hasSlides = Boolean(assets.internalAssets.virtualTourImages?.length)
  return constants.SHOW_VIRTUAL_TOUR && hasSlides && !completedTour && !skippedTour
}
