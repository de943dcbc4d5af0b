import { createValue } from '../foundation/createValue'

/**
 * Settles once a player who has signed out is gone at the back ends, too. Until then they would
 * answer a guest, and whoever signs in next, with what was offered to him.
 */
export const lastSessionEnd = createValue<Promise<void> | undefined>(undefined)
