import { authClient } from './authClient'

export const SessionService = {
  statusGet: () => authClient().get({ url: '/api/gateway/status' }),
  statusPost: () => authClient().post({ url: '/api/gateway/status', body: {} }),

  async status() {
    await SessionService.statusGet()
    await SessionService.statusPost()
  },

  init: () => authClient().post({ url: '/relay/api/init', body: {} }),
}
