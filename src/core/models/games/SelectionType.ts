/** How many filters of a category can be selected at once. */
export const SelectionType = { SINGLE: 'SINGLE', MULTIPLE: 'MULTIPLE' } as const

export type SelectionType = (typeof SelectionType)[keyof typeof SelectionType]
