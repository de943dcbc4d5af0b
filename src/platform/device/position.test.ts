import { currentPosition } from './position'

const getCurrentPosition = jest.fn()
Object.defineProperty(navigator, 'geolocation', { value: { getCurrentPosition } })

test('currentPosition fails if there is no location after 20 s', async () => {
  jest.useFakeTimers()
  const timeout = expect(currentPosition()).rejects.toThrow('within 20 s')
  await jest.advanceTimersByTimeAsync(20_000)
  await timeout
  jest.useRealTimers()
})

test('currentPosition returns the location without its accuracy', async () => {
  const coords = { latitude: 40.9, longitude: -73.8, accuracy: 50 }
  getCurrentPosition.mockImplementation((onSuccess) => onSuccess({ coords }))
  expect(await currentPosition()).toEqual({ latitude: 40.9, longitude: -73.8 })
})
