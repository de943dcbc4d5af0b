import { FAILURE, SUCCESS } from '../actionTypes'
import { actions, digitalReveal } from './digitalReveal'

test.each([
  [actions.START_GAME, false],
  [actions.END_GAME, true],
  [actions.SKIP_GAME, true],
])('after a failed %s the started game can open: %p', (type, canStartDigitalRevealGame) => {
  const started = digitalReveal(undefined, { type: SUCCESS(actions.START_GAME), payload: {} })
  const errorMessage = { message: 'No' }
  expect(digitalReveal(started, { type: FAILURE(type), payload: errorMessage })).toEqual({
    ...started,
    errorMessage,
    canStartDigitalRevealGame,
  })
})
