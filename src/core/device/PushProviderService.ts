import { constants } from '../../foundation/config/constants'
import { pushProviders, type PushProvider } from '../../platform/device/pushProvider'

export const PushProviderService = {
  getProvider(this: void): PushProvider {
    switch (constants.PUSH_PROVIDER) {
      case 'BLOOM_REACH':
      case 'ONE_SIGNAL':
        return pushProviders[constants.PUSH_PROVIDER]
      default:
        return pushProviders.XTREMEPUSH
    }
  },
}
