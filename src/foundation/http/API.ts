import { createFullClient } from './createClient'

/** The loyalty back end's gateway, which most services call. */
export const API = createFullClient()
