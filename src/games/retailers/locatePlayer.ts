import { errorService } from '../../foundation/errorService'
import { check, request } from '../../platform/device/permissions'
import { currentPosition, type Position } from '../../platform/device/position'

const reason = {
  title: 'Location Permissions',
  message: 'Access to your location is required to show retailers in your area',
  button: 'Yes',
}

let isRefused = false

type Answer = { position?: Position; isRefused?: boolean }

/**
 * Where the player is, as far as he lets the app know. Once he has refused, he is asked again only
 * where he wants to see the map: after a second refusal some phones never ask any more.
 */
export async function locatePlayer(wantsMap: boolean): Promise<Answer> {
  try {
    if ((await check('location')) !== 'granted') {
      if (isRefused && !wantsMap) return { isRefused }
      isRefused = (await request('location', reason)) !== 'granted'
      if (isRefused) return { isRefused }
    }
    return { position: await currentPosition() }
  } catch (error) {
    errorService.log(error)
    return {}
  }
}
