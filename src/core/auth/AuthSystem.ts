import type { AuthCallback, AuthProvider, AuthTokens } from './AuthProvider'
import type { Vendors } from './Vendors'

const providers: Partial<Record<Vendors, AuthProvider>> = {}

/** Calls the provider that is registered for a vendor. */
export const AuthSystem = {
  registerProvider(provider: AuthProvider) {
    providers[provider.getName()] = provider
  },

  async isAuthenticated(vendor: Vendors, callback?: AuthCallback) {
    return (await providers[vendor]?.isAuthenticated(callback)) ?? false
  },

  getAuthToken: (vendor: Vendors): AuthTokens => providers[vendor]?.getAuthToken() ?? {},
}
