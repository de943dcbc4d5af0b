import type { AuthCallback, AuthProvider, AuthTokens } from './AuthProvider'
import { Vendors } from './Vendors'

const providers: Record<Vendors, AuthProvider | undefined> = {
  [Vendors.LOTTERY]: undefined,
  [Vendors.NEO]: undefined,
  [Vendors.MORVIK]: undefined,
}

/** Asks the provider that is registered for a vendor. */
export const AuthSystem = {
  registerProvider(provider: AuthProvider) {
    providers[provider.getName()] = provider
  },

  async isAuthenticated(vendor: Vendors, callback?: AuthCallback) {
    return (await providers[vendor]?.isAuthenticated(callback)) ?? false
  },

  getAuthToken: (vendor: Vendors): AuthTokens => providers[vendor]?.getAuthToken() ?? {},
}
