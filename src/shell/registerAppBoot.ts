import { Vendors } from '../core/auth/Vendors'
import { loadNewCurrencyFormat } from '../foundation/formats/loadNewCurrencyFormat'
import type { ResponseInterceptor } from '../platform/http'
import { store } from '../store/store'
import { appBoot } from './appBoot'
import { internalAssets } from './internalAssets'

/** Boots the core with what is the app's own: its store, pictures and theme. */
export async function registerAppBoot(_isDark: boolean, responseInterceptor: ResponseInterceptor) {
  await appBoot({ authVendor: Vendors.NEO, store, assets: internalAssets, responseInterceptor })
  loadNewCurrencyFormat()
}
