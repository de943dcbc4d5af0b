/** Holds the place of text that is still loading, so that nothing moves when it appears. */
export const emptyLine = '\u00a0'
