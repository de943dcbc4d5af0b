import type { DrawChoice, DrawOptOut } from '../../core/models/promotions/DrawOptOut'
import { DrawsActionTypes as types } from '../../core/models/promotions/DrawsActionTypes'
import { TicketActionTypes } from '../../core/models/tickets/TicketActionTypes'
import { FAILURE, REQUEST, SUCCESS } from '../actionTypes'
import { createReducer } from '../createReducer'
import { sameChange } from '../sameChange'

export type OptOutPreferencesState = {
  /** The player's choice for each drawing, as last fetched or made here. Others aren't known. */
  preferences?: DrawChoice[]
  /** They were asked for last in vain. */
  hasFailed?: boolean
}

export const initialState = (): OptOutPreferencesState => ({})

const entries = [TicketActionTypes.ENTER_TICKET, TicketActionTypes.ENTER_TICKET_BAR_CODE]

export const optOutPreferences = createReducer(initialState, {
  // What the result of a ticket shows holds for that ticket.
  ...sameChange(entries.map(REQUEST), () => ({ preferences: undefined, hasFailed: false })),

  [SUCCESS(types.OPT_OUT_FETCH_PREFERENCES)]: (_, preferences: DrawChoice[]) => ({
    preferences,
    hasFailed: false,
  }),
  [FAILURE(types.OPT_OUT_FETCH_PREFERENCES)]: () => ({ hasFailed: true }),
  [SUCCESS(types.OPT_OUT_SUBMIT)]: ({ preferences = [] }, chosen: DrawOptOut[]) => ({
    preferences: [
      ...preferences.filter(({ drawId }) => !chosen.some((one) => one.drawId === drawId)),
      ...chosen,
    ],
  }),
})
