import type { DrawOptOut, PrizeOptOut } from '../../core/models/promotions/DrawOptOut'
import { DrawsActionTypes as types } from '../../core/models/promotions/DrawsActionTypes'
import { TicketActionTypes } from '../../core/models/tickets/TicketActionTypes'
import type { TicketSubmissionPrizeDTOList } from '../../core/models/tickets/TicketSubmissionPrizeDTOList'
import { DrawsService } from '../../core/services/DrawsService'
import { load } from '../../store/load'
import { showError } from '../../store/slices/app'
import { showTicketError, type TicketEntryError } from '../../store/slices/ticket'
import type { Thunk } from '../../store/types'
import { unlessDone } from '../unlessDone'

/** Loads what the player has chosen for the drawings of a new entry, where there is a choice. */
export const fetchOptOutPreferences =
  (prizes: TicketSubmissionPrizeDTOList): Thunk =>
  (dispatch) => {
    const drawIds = prizes
      .getEntries()
      .flatMap(({ draw }) => (draw?.playerConfirmationRequired ? draw.id : []))
    if (drawIds.length > 0) void dispatch(fetchDrawOptOutPreference(drawIds))
  }

export const fetchDrawOptOutPreference = (drawIds: readonly number[]) =>
  load(types.OPT_OUT_FETCH_PREFERENCES, () => DrawsService.fetchOptOutPreferences(drawIds))

/** Stays out of a drawing, or takes part again. */
export const submitOptOutDraw =
  (choice: DrawOptOut): Thunk<Promise<boolean>> =>
  (dispatch) =>
    dispatch(
      load(
        types.OPT_OUT_SUBMIT,
        () =>
          unlessDone(
            () => DrawsService.submitOptOutDraw(choice),
            () => isStored(choice),
          ),
        { onFailure: () => dispatch(showError({ message: 'drawDetails.choiceNotSaved' })) },
      ),
    )

async function isStored({ drawId, optOut: wanted }: DrawOptOut) {
  const stored = await DrawsService.fetchOptOutPreferences([drawId])
  return stored.some((one) => one.drawId === drawId && one.optOut === wanted)
}

/** Sends the choice for the prizes of a new entry. The ticket's error dialog tells a failure. */
export const optOut =
  (choice: PrizeOptOut | PrizeOptOut[]): Thunk<Promise<boolean>> =>
  (dispatch) =>
    dispatch(
      load(
        types.OPT_OUT_SUBMIT,
        () =>
          Array.isArray(choice)
            ? DrawsService.submitOptOutPrizes(choice)
            : DrawsService.submitOptOutPrize(choice),
        {
          toFailure: () => undefined,
          onSuccess: () => dispatch({ type: TicketActionTypes.CLEAR_ERROR }),
          onFailure: (error) => dispatch(showTicketError(error.payload as TicketEntryError)),
        },
      ),
    )
