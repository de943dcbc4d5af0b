import { Camera, type PermissionResponse } from 'expo-camera'

type Permission = 'camera'

/**
 * "denied" may still be asked for, "blocked" only the player can change, in the system's settings.
 */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable'

/** Whether the player lets the app use something of the device. */
export const check = (_permission: Permission): Promise<PermissionStatus> =>
  statusOf(Camera.getCameraPermissionsAsync())

/** Brings up the system's question where it still may be asked, and answers the outcome. */
export const request = (_permission: Permission): Promise<PermissionStatus> =>
  statusOf(Camera.requestCameraPermissionsAsync())

async function statusOf(answer: Promise<PermissionResponse>): Promise<PermissionStatus> {
  try {
    const { granted, canAskAgain } = await answer
    if (granted) return 'granted'
    return canAskAgain ? 'denied' : 'blocked'
  } catch {
    // A device without a camera.
    return 'unavailable'
  }
}
