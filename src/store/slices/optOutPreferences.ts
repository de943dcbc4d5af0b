import type { DrawOptOut } from '../../core/models/promotions/DrawOptOut'
import { DrawsActionTypes } from '../../core/models/promotions/DrawsActionTypes'
import { SUCCESS } from '../actionTypes'
import { createReducer } from '../createReducer'

/** The player's choice for each drawing, as last fetched: a submitted choice changes nothing here. */
export type OptOutPreferencesState = { preferences?: DrawOptOut[] }

export const initialState = (): OptOutPreferencesState => ({})

export const optOutPreferences = createReducer(initialState, {
  [SUCCESS(DrawsActionTypes.OPT_OUT_FETCH_PREFERENCES)]: (_, preferences: DrawOptOut[]) => ({
    preferences,
  }),
})
