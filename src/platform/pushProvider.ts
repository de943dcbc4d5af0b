import { TurboModuleRegistry, type TurboModule } from 'react-native'

export type PushUser = { email?: string; uid: string }

export type PushProvider = {
  /** Tells the push service which player signed in on this device. */
  loginEvent: (user: PushUser) => void
}

export type PushProviderName = 'BLOOM_REACH' | 'ONE_SIGNAL' | 'XTREMEPUSH'

interface PushModule extends TurboModule {
  loginEvent: (user: PushUser) => void
}

/** Does nothing in a build that lacks the provider's native module. */
const createProvider = (moduleName: string): PushProvider => ({
  loginEvent: (user) => TurboModuleRegistry.get<PushModule>(moduleName)?.loginEvent(user),
})

export const pushProviders: Record<PushProviderName, PushProvider> = {
  BLOOM_REACH: createProvider('BloomreachPush'),
  ONE_SIGNAL: createProvider('OneSignalPush'),
  XTREMEPUSH: createProvider('XtremepushPush'),
}
