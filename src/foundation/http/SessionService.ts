import { coreConfig } from '../config/coreConfig'
import { API } from './API'
import { AUTHAPI } from './AUTHAPI'

const client = () => (coreConfig.internalConfig.gatewayV2 ? AUTHAPI : API)

export const SessionService = {
  statusGet: () => client().get({ url: '/api/gateway/status' }),
  statusPost: () => client().post({ url: '/api/gateway/status', body: {} }),

  async status() {
    await SessionService.statusGet()
    await SessionService.statusPost()
  },

  init: () => client().post({ url: '/relay/api/init', body: {} }),
}
