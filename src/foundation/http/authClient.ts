import { coreConfig } from '../config/coreConfig'
import { API } from './API'
import { AUTHAPI } from './AUTHAPI'

/** The client for signing in and for the session, by the gateway that this build uses. */
export const authClient = () => (coreConfig.internalConfig.gatewayV2 ? AUTHAPI : API)
