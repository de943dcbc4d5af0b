import type { PushProvider, PushProviderName, PushUser } from './pushProvider'

/** The sign-ins that a phone would have told its push service, for tests to read. */
export const pushLogins: (PushUser & { provider: PushProviderName })[] = []

const createProvider = (provider: PushProviderName): PushProvider => ({
  loginEvent: (user) => void pushLogins.push({ provider, ...user }),
})

export const pushProviders: (typeof import('./pushProvider'))['pushProviders'] = {
  BLOOM_REACH: createProvider('BLOOM_REACH'),
  ONE_SIGNAL: createProvider('ONE_SIGNAL'),
  XTREMEPUSH: createProvider('XTREMEPUSH'),
}
