import type { PushProvider, PushProviderName, PushUser } from './pushProvider'
import { createPushLinks } from './pushProviderLinks'

/** The sign-ins that a phone would have told its push service, for tests to read. */
export const pushLogins: (PushUser & { provider: PushProviderName })[] = []

const createProvider = (provider: PushProviderName): PushProvider => ({
  loginEvent: (user) => void pushLogins.push({ provider, ...user }),
  getToken: async () => 'browser',
})

export const pushProviders: (typeof import('./pushProvider'))['pushProviders'] = {
  BLOOM_REACH: createProvider('BLOOM_REACH'),
  ONE_SIGNAL: createProvider('ONE_SIGNAL'),
  XTREMEPUSH: createProvider('XTREMEPUSH'),
}

/**
 * A browser gets no such messages: "?link=WhereToPlay" in the address opens the app with one, and a
 * "DeepLinkEvent" of the window, with the link as detail, brings one while it runs.
 */
export const pushLinks: (typeof import('./pushProvider'))['pushLinks'] = createPushLinks((tell) => {
  const first = new URLSearchParams(location.search).get('link')
  if (first) tell(first)
  window.addEventListener('DeepLinkEvent', (event) => tell(String((event as CustomEvent).detail)))
})
