/** Whether `hitSlop` widens the area in which a touch counts. */
export const hasHitSlop = true
