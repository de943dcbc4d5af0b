import { constants } from './constants'

/** The names of the features that are on: the remote ones, then those of the build. */
export function listFeatureFlags(remoteFlags?: string): string[] {
  const names = (remoteFlags ? `${remoteFlags},` : '') + (constants.FEATURES ?? '')
  return names ? [...new Set(names.split(','))] : []
}
