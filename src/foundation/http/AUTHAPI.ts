import { createClient } from './createClient'

/** The gateway for signing in and for the session. */
export const AUTHAPI = createClient()
