import { RemoteConstants } from '../foundation/config/RemoteConstants'
import { checkMaintenanceConfig, maintenanceConfig } from './maintenance/checkMaintenanceConfig'
import { MaintenanceModal } from './maintenance/MaintenanceModal'
import { SdkErrorModal } from './SdkErrorModal'
import { sdkError } from './session/neoEventHandlerMap'
import { onDismissUpdateAppModal, onUpdate, showAppUpdate } from './update/checkForUpdate'
import { UpdateApppModal } from './update/UpdateApppModal'

/** What the app tells of itself, over any screen. Few players ever see one of them. */
export function AppDialogs() {
  const error = sdkError.use()
  const isUpdateDue = showAppUpdate.use()
  const maintenance = maintenanceConfig.use()

  return (
    <>
      {error && (
        <SdkErrorModal {...error} onOk={() => sdkError.set({ ...error, visible: false })} />
      )}
      {isUpdateDue && (
        <UpdateApppModal
          visible
          forceUpdate={RemoteConstants.getValue('FORCE_UPDATE')}
          onUpdate={onUpdate}
          onDismiss={onDismissUpdateAppModal}
        />
      )}
      {maintenance && (
        <MaintenanceModal maintenanceConfig={maintenance} onRetry={checkMaintenanceConfig} />
      )}
    </>
  )
}
