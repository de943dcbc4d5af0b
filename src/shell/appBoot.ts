import { AuthSystem } from '../core/auth/AuthSystem'
import { MorvikAuthProvider } from '../core/auth/MorvikAuthProvider'
import type { Vendors } from '../core/auth/Vendors'
import { vendorConfig } from '../core/auth/vendorConfig'
import { assets } from '../foundation/assets/assets'
import { coreConfig } from '../foundation/config/coreConfig'
import { RemoteConstants } from '../foundation/config/RemoteConstants'
import { setupClients } from '../foundation/http/setupClients'
import type { ResponseInterceptor } from '../platform/http'
import type { AppStore } from '../store/store'
import { internalConfig } from './internalConfig'

export type AppBootOptions = {
  authVendor?: Vendors
  store: AppStore
  assets: Parameters<typeof setAssets>[0]
  responseInterceptor: ResponseInterceptor
}

/** Brings the core up: pictures, clients, settings and sign-in, in this order. */
export async function appBoot(options: AppBootOptions) {
  await RemoteConstants.sync()
  setAssets(options.assets)
  setupClients(options.responseInterceptor)
  coreConfig.setInternalConfig(internalConfig())
  AuthSystem.registerProvider(new MorvikAuthProvider(options.store))
  if (options.authVendor) vendorConfig.authVendor = options.authVendor
}

function setAssets(own: typeof assets.internalAssets) {
  assets.internalAssets = own
}
