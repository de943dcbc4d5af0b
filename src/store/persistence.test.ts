import { AuthenticationActionTypes as types } from '../core/auth/AuthenticationActionTypes'
import { errorService } from '../foundation/errorService'
import { CLEAR_APP_STATE, REQUEST, SUCCESS } from './actionTypes'
import { createAppStore } from './createAppStore'
import { persist, type RecordStorage } from './persistence'
import { isLoggedIn } from './slices/authentication'
import { UPDATE_SHOPPING_CART } from './slices/shoppingCartStatus'
import { toggleSpinner } from './slices/spinner'
import { SET_TOUR_INFO } from './slices/virtualtour'

const logException = jest.spyOn(errorService, 'logException')
beforeEach(() => logException.mockClear())

/** A device that outlives the runs of the app. */
function createDevice() {
  const records = new Map<string, string>()
  const writes: string[] = []
  const storage = {
    getItem: jest.fn<Promise<string | null>, [string]>(async (key) => records.get(key) ?? null),
    setItem: jest.fn<Promise<void>, [string, string]>(async (key, text) => {
      writes.push(key)
      records.set(key, text)
    }),
  } satisfies RecordStorage
  return { records, writes, storage }
}

function open({ storage }: ReturnType<typeof createDevice>) {
  const store = createAppStore()
  return { store, persistor: persist(store, storage) }
}

async function start(device: ReturnType<typeof createDevice>) {
  const app = open(device)
  await app.persistor.flush()
  return app
}

const signIn = {
  type: SUCCESS(types.LOGIN),
  payload: { access_token: 'access', refresh_token: 'refresh', remember_me: true },
}
const setRoute = { type: types.SET_ROUTE, payload: { route: 'EarnTab' } }
const fillCart = (numberOfItems: number) => ({
  type: UPDATE_SHOPPING_CART,
  payload: { numberOfItems },
})

async function deviceOfPlayer() {
  const device = createDevice()
  const { store, persistor } = await start(device)
  store.dispatch(signIn)
  store.dispatch({ type: SET_TOUR_INFO, payload: { completedTour: new Date(0) } })
  store.dispatch(fillCart(2))
  await persistor.flush()
  device.writes.length = 0
  return { ...device, store, persistor }
}

test('sign-in, tour and cart survive a restart, what the app was busy with does not', async () => {
  const device = await deviceOfPlayer()
  device.store.dispatch({ type: REQUEST(types.GET_ACCOUNT) })
  device.store.dispatch({ type: REQUEST(types.LOGIN) })
  await device.persistor.flush()

  const { store, persistor } = await start(device)
  expect(persistor.getState().bootstrapped).toBe(true)
  const { authentication, virtualtour, shoppingCartStatus } = store.getState()
  expect(authentication).toMatchObject({
    refreshToken: 'refresh',
    authenticating: false,
    loading: false,
  })
  expect(virtualtour).toEqual({ completedTour: '1970-01-01T00:00:00.000Z' })
  expect(shoppingCartStatus).toEqual({ numberOfItems: 2, iSError: false })
})

test('a cleared state stays cleared after a restart, and the tour done', async () => {
  const device = await deviceOfPlayer()
  device.store.dispatch({ type: CLEAR_APP_STATE })
  await device.persistor.flush()

  const { store } = await start(device)
  expect(isLoggedIn(store.getState())).toBe(false)
  expect(store.getState().shoppingCartStatus.numberOfItems).toBe(0)
  expect(store.getState().virtualtour.completedTour).toBeTruthy()
})

test('nothing is written as long as nothing kept has changed', async () => {
  const fresh = createDevice()
  const first = await start(fresh)
  first.store.dispatch(toggleSpinner({ spinning: true }))
  first.store.dispatch(fillCart(0))
  await first.persistor.flush()
  expect(fresh.writes).toEqual([])

  const device = await deviceOfPlayer()
  const { store, persistor } = await start(device)
  store.dispatch(toggleSpinner({ spinning: true }))
  store.dispatch(fillCart(2))
  await persistor.flush()
  expect(device.writes).toEqual([])

  store.dispatch(fillCart(3))
  await persistor.flush()
  expect(device.writes.sort()).toEqual(['root', 'shoppingCartStatus'])
})

test('what a record holds wins over a change made before it was read', async () => {
  const device = await deviceOfPlayer()
  const { store, persistor } = open(device)
  const now = new Date()
  store.dispatch({ type: SET_TOUR_INFO, payload: { completedTour: now, skippedTour: now } })
  await persistor.flush()

  const completedTour = new Date(0).toISOString()
  expect(store.getState().virtualtour).toEqual({ completedTour, skippedTour: now })
  expect(device.writes).toEqual(['virtualtour'])
})

test('a record that cannot be read is left out, logged without its content and replaced', async () => {
  const device = await deviceOfPlayer()
  device.records.set('shoppingCartStatus', 'secret{')
  device.records.set('virtualtour', 'null')

  const { store, persistor } = await start(device)
  expect(store.getState().virtualtour).toEqual({})
  expect(isLoggedIn(store.getState())).toBe(true)
  expect(logException).toHaveBeenCalledTimes(2)
  expect(String(logException.mock.calls)).not.toContain('secret')

  store.dispatch(fillCart(5))
  await persistor.flush()
  expect(device.records.get('shoppingCartStatus')).toContain('5')
})

test('a record whose first read fails is not overwritten before it has been read', async () => {
  const device = await deviceOfPlayer()
  const kept = new Map(device.records)
  const read = device.storage.getItem.getMockImplementation()!
  device.storage.getItem.mockRejectedValue(new Error('locked'))

  const { store, persistor } = await start(device)
  expect(persistor.getState().bootstrapped).toBe(true)
  store.dispatch(setRoute)
  await persistor.flush()
  expect(device.records).toEqual(kept)

  device.storage.getItem.mockImplementation(read)
  store.dispatch(fillCart(7))
  await persistor.flush()
  expect(isLoggedIn(store.getState())).toBe(true)
  expect(store.getState().authentication.route).toBe('EarnTab')
  expect(store.getState().shoppingCartStatus.numberOfItems).toBe(7)
  expect((await start(device)).store.getState().authentication.route).toBe('EarnTab')
})

test('a sign-out is not undone by a record that is read late', async () => {
  const device = await deviceOfPlayer()
  const read = device.storage.getItem.getMockImplementation()!
  device.storage.getItem.mockImplementation(async (key) => {
    if (key === 'authentication') throw new Error('locked')
    return read(key)
  })
  const { store, persistor } = await start(device)
  expect(isLoggedIn(store.getState())).toBe(true)

  device.storage.getItem.mockImplementation(read)
  store.dispatch({ type: types.RESET_AUTHENTICATION })
  await persistor.flush()
  expect(isLoggedIn(store.getState())).toBe(false)
  expect(device.records.get('authentication')).not.toContain('access')
})

test('a failed write is reported once and tried again with every change', async () => {
  const device = await deviceOfPlayer()
  const { store, persistor } = device
  const write = device.storage.setItem.getMockImplementation()!
  device.storage.setItem.mockRejectedValue(new Error('full'))
  store.dispatch({ type: types.RESET_AUTHENTICATION })
  await persistor.flush()
  store.dispatch(toggleSpinner())
  await persistor.flush()
  expect(logException).toHaveBeenCalledTimes(2) // Its own record and "root".
  expect(device.records.get('authentication')).toContain('access')

  device.storage.setItem.mockImplementation(write)
  store.dispatch(toggleSpinner())
  await persistor.flush()
  expect(device.records.get('root')).not.toContain('access')
  expect(device.records.get('authentication')).not.toContain('access')
})

test('a record is written once at a time, and of many changes the newest', async () => {
  const device = await deviceOfPlayer()
  const write = device.storage.setItem.getMockImplementation()!
  const open: (() => void)[] = []
  device.storage.setItem.mockImplementation(async (key, text) => {
    await new Promise<void>((resolve) => open.push(resolve))
    return write(key, text)
  })

  device.store.dispatch(fillCart(3))
  await new Promise((resolve) => setTimeout(resolve))
  expect(open).toHaveLength(2) // Its own record and "root".
  for (const items of [4, 5]) device.store.dispatch(fillCart(items))
  device.storage.setItem.mockImplementation(write)
  for (const proceed of open) proceed()
  await device.persistor.flush()

  expect(device.writes.filter((key) => key === 'shoppingCartStatus')).toHaveLength(2)
  expect(device.records.get('shoppingCartStatus')).toContain('5')
  expect(device.records.get('root')).toContain('"numberOfItems":5')
})
