import { createReducer } from './createReducer'
import { keepEqualFields } from './keepEqualFields'

type Game = { id: number }

test('an equal list stays the same object, and a different one replaces it', () => {
  const initialState = () => ({ games: [{ id: 1 }], loading: true })
  const reduce = keepEqualFields(
    ['games'],
    createReducer(initialState, {
      LOADED: (_, games: Game[]) => ({ games, loading: false }),
    }),
  )
  const before = reduce(undefined, { type: 'OTHER' })
  const load = (games: Game[]) => reduce(before, { type: 'LOADED', payload: games })

  const after = load([{ id: 1 }])
  expect(after.games).toBe(before.games)
  expect(after.loading).toBe(false)
  expect(load([{ id: 2 }]).games).toEqual([{ id: 2 }])
})
