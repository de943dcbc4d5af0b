import { createFullClient } from './createClient'

/** The loyalty platform's gateway, which most services call. */
export const API = createFullClient()
