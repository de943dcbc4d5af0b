import type { KenoResult } from '../../core/models/games/KenoResult'
import { FAILURE, REQUEST, SUCCESS } from '../actionTypes'
import type { Action } from '../createReducer'
import { initialState, keno } from './keno'

const after = (...actions: Action[]) => actions.reduce(keno, initialState())

const aResult = (externalId: number) =>
  ({
    jackpotResult: { externalId },
    resultData: [],
    gameNumbers: [externalId],
  }) as unknown as KenoResult

const shownResult = {
  type: SUCCESS('games/GET_JACKPOT_RESULTS_FOR_DRAW'),
  payload: { ...aResult(7), payout: { value: 4 }, currentDraw: 7 },
}

test('a result is shown with all its fields, and a reset drops them', () => {
  expect(after(shownResult)).toEqual({ ...initialState(), ...shownResult.payload })
  expect(Object.keys(after(shownResult, { type: 'RESET_JACKPOT' }))).toEqual(
    Object.keys(initialState()),
  )
  expect(after(shownResult, { type: 'RESET_JACKPOT' })).toEqual(initialState())
})

test.each([
  ['SEND_PLAYERS_DATA_FOR_JACKPOT', { payout: { value: 12 } }, { payout: { value: 12 } }],
  ['GET_JACKPOT_PAYOUT_FOR_DRAWS', [aResult(8)], { payout: undefined }],
  ['GET_NEXT_JACKPOT_RESULTS_FOR_DRAW', aResult(8), { nextDraw: aResult(8) }],
  ['GET_LATEST_RESULTS_FOR_DRAW', aResult(8), { latestDraw: aResult(8) }],
])('%s does not change the shown result', (name, payload, changed) => {
  const type = `games/${name}`
  const state = after(shownResult, { type: REQUEST(type) }, { type: SUCCESS(type), payload })
  expect(state).toEqual({ ...after(shownResult), ...changed })
})

test('a failed request for the next drawing keeps the previous response', () => {
  const type = 'games/GET_NEXT_JACKPOT_RESULTS_FOR_DRAW'
  const nextDrawLoaded = [{ type: SUCCESS(type), payload: aResult(8) }, { type: REQUEST(type) }]
  const failed = after(...nextDrawLoaded, { type: FAILURE(type), payload: { keno: 'closed' } })
  expect(failed).toMatchObject({
    loading: false,
    nextDraw: aResult(8),
    errorMessage: { keno: 'closed' },
  })
  expect(keno(failed, { type: 'RESET_JACKPOT_ERROR' }).errorMessage).toBeUndefined()
})
