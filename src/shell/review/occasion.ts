import { createValue } from '../../foundation/createValue'

/** A player has been seen who is signed in everywhere. Once is enough. */
export const isAppReview = createValue(false)

/** The player is on the home screen, where a question disturbs least. */
export const showAppReview = createValue(false)
