import { uuid4, uuid5 } from '../../foundation/text/uuid'

const deviceIdNamespace = '5f0d2c71-8e4b-4a96-b3d8-1c7e92a04f65'

/** The platform's own id of the device, or a new one where that is missing or too short. */
export function generateDeviceId(uniqueId = '') {
  if (uniqueId.length > 5) return uniqueId
  return uuid5(`${uniqueId}-${Date.now()}${uuid4()}`, deviceIdNamespace)
}
