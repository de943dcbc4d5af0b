/** Stands in for a text that is still to come, so that those around it keep their place. */
export const emptyLine = '\u00a0'
