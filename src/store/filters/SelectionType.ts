/** How many items of a category can be selected at once. */
export const SelectionType = { SINGLE: 'single_select', MULTIPLE: 'multi_select' } as const
export type SelectionType = (typeof SelectionType)[keyof typeof SelectionType]
