import { Accuracy, getCurrentPositionAsync } from 'expo-location'
import { inTime } from '../inTime'

export type Position = { latitude: number; longitude: number }

/** Where the player is, to some hundred metres; fails without his permission, and after 20 s. */
export async function currentPosition(): Promise<Position> {
  const { coords } = await inTime(
    getCurrentPositionAsync({ accuracy: Accuracy.Balanced, mayShowUserSettingsDialog: false }),
    20_000,
  )
  return { latitude: coords.latitude, longitude: coords.longitude }
}
