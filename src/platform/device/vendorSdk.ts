import { NativeEventEmitter, TurboModuleRegistry, type TurboModule } from 'react-native'

export type VendorSdk = {
  setupSdk: () => Promise<boolean>
  setSession: (playerId: string, token: string) => Promise<boolean>
  getSession: () => Promise<{ playerID: string }>
  clearSession: () => Promise<void>
  openWidget: (name: string) => Promise<boolean>
  openWidgetWithParams: (name: string, params: object) => Promise<boolean>
  openInstantGame: (gameId: string, isDemo: boolean) => Promise<boolean>
  /** Takes a record with the field `GameID` on Android, the id alone on iOS. */
  openDBGGame: (game: unknown) => Promise<boolean>
  getShoppingCartStatus: () => Promise<{ numberOfItems: number; isError: boolean }>
}

/** An event whose other fields depend on its name. */
export type VendorEvent = { eventName: string; [field: string]: unknown }

interface VendorModule extends TurboModule, VendorSdk {
  // Every native module that sends events has these.
  addListener: (channel: string) => void
  removeListeners: (count: number) => void
}

const native = TurboModuleRegistry.get<VendorModule>('RNNeoGamesSDK')

/** The iLottery vendor's native SDK, if the build includes it. */
export const vendorSdk: VendorSdk | undefined = native ?? undefined

export const vendorEvents = {
  addListener(channel: string, listener: (event: VendorEvent) => void): { remove: () => void } {
    if (!native) return { remove() {} }
    return new NativeEventEmitter<Record<string, [VendorEvent]>>(native).addListener(
      channel,
      listener,
    )
  },
}
