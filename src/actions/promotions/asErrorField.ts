/** The lists and drawings of promotions hold a failure in a record of its own. */
export const asErrorField = (error: unknown) => ({ error })

/** Options for requests whose failure the next refresh makes up for. */
export const quiet = { toFailure: asErrorField, isUnreported: true }
