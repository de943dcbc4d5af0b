/** Goes on a view that cuts off the lower part of what it holds. */
export const staysAtTop: object = {}
