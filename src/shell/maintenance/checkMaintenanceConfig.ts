import { RemoteConstants } from '../../foundation/config/RemoteConstants'
import { createValue } from '../../foundation/createValue'
import { remoteConfig } from '../../platform/device/remoteConfig'
import { MaintenanceConfig, type MaintenanceRecord } from './MaintenanceConfig'

export const maintenanceConfig = createValue<MaintenanceConfig | undefined>(undefined)

/** Finds out whether the lottery has closed the app. A new record makes the dialog look at the clock. */
export async function checkMaintenanceConfig() {
  // Changes made while the app runs come into force. The service asks its server only now and then, and
  // keeps the values that it has where that fails.
  await remoteConfig.fetchAndActivate().catch(() => {})
  maintenanceConfig.set(await readConfig())
}

async function readConfig() {
  try {
    const record: unknown = JSON.parse(await RemoteConstants.getValueSync('MAINTENANCE_CONFIG'))
    return isSwitchedOn(record) ? new MaintenanceConfig(record) : undefined
  } catch {
    return undefined // A broken record must not close the app.
  }
}

const isSwitchedOn = (record: unknown): record is MaintenanceRecord =>
  typeof record === 'object' && record !== null && 'enabled' in record && record.enabled === true
