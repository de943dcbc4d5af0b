import {
  SET_BRISDEN_TOUR_INFO,
  SET_TOUR_INFO,
  type VirtualTourState,
} from '../store/slices/virtualtour'
import type { Thunk } from '../store/types'

type TourDate = VirtualTourState['completedTour']

export const setTourInfo =
  (skippedTour?: TourDate, completedTour?: TourDate): Thunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: SET_TOUR_INFO, payload: { completedTour, skippedTour } })
  }

export const setBrisdenTourInfo =
  (brisdenSkippedTour?: TourDate, brisdenCompletedTour?: TourDate): Thunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({
      type: SET_BRISDEN_TOUR_INFO,
      payload: { brisdenCompletedTour, brisdenSkippedTour },
    })
  }
