import { initialState, virtualtour } from './virtualtour'

test('a completed tour is no skipped one any more, and the other tour is left alone', () => {
  const state = [
    { type: 'SET_TOUR_INFO', payload: { skippedTour: 'Monday' } },
    { type: 'SET_BRISDEN_TOUR_INFO', payload: { brisdenSkippedTour: 'Monday' } },
    { type: 'SET_TOUR_INFO', payload: { completedTour: 'Tuesday' } },
  ].reduce(virtualtour, initialState())
  expect(state).toEqual({ completedTour: 'Tuesday', brisdenSkippedTour: 'Monday' })
})
