import { FAILURE, SUCCESS } from '../actionTypes'
import { actions, digitalReveal } from './digitalReveal'

test.each([
  ['after a failed start, the game cannot open', actions.START_GAME, false],
  ['after a failed end, the game can still open', actions.END_GAME, true],
  ['after a failed skip, the game can still open', actions.SKIP_GAME, true],
])('%s', (_name, type, canStartDigitalRevealGame) => {
  const started = digitalReveal(undefined, { type: SUCCESS(actions.START_GAME), payload: {} })
  const errorMessage = { message: 'No' }
  expect(digitalReveal(started, { type: FAILURE(type), payload: errorMessage })).toEqual({
    ...started,
    errorMessage,
    canStartDigitalRevealGame,
  })
})
