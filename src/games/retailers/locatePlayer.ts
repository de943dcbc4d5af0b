import { errorService } from '../../foundation/errorService'
import { check, request } from '../../platform/device/permissions'
import { currentPosition, type Position } from '../../platform/device/position'

const reason = {
  title: 'Location Permissions',
  message: 'Access to your location is required to show retailers in your area',
  button: 'Yes',
}

let isRefused = false

type Result = { position?: Position; isRefused?: boolean }

/**
 * Returns the player's position if they allow it. After a refusal, asks them again only with
 * `asksAgain`, since some phones stop asking after the second refusal.
 */
export async function locatePlayer(asksAgain: boolean): Promise<Result> {
  try {
    if ((await check('location')) !== 'granted') {
      if (isRefused && !asksAgain) return { isRefused }
      isRefused = (await request('location', reason)) !== 'granted'
      if (isRefused) return { isRefused }
    }
    return { position: await currentPosition() }
  } catch (error) {
    errorService.log(error)
    return {}
  }
}
