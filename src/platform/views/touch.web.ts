export const hasHitSlop: boolean = false
