export const FilterItemType = { STANDARD: 'STANDARD', DATE: 'DATE' } as const
export type FilterItemType = (typeof FilterItemType)[keyof typeof FilterItemType]
