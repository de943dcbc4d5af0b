/** The lists and drawings of promotions hold a failure in a record of its own. */
export const asErrorField = (error: unknown) => ({ error })
