import { inTime } from '../inTime'

export const currentPosition: (typeof import('./position'))['currentPosition'] = async () => {
  // The browser's own limit begins only once the player has answered its question.
  const { coords } = await inTime(
    new Promise<GeolocationPosition>((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(resolve, ({ message }) =>
        reject(new Error(message)),
      ),
    ),
    20_000,
  )
  return { latitude: coords.latitude, longitude: coords.longitude }
}
