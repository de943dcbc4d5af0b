import { createFullClient } from './createClient'

/** The server of the instant games. */
export const NGLAPI = createFullClient()
