import type { Promotion } from './Promotion'

/** A copy with other fields; a spread would lose what a promotion can answer. */
export const changePromotion = (
  promotion: Promotion,
  changes: Partial<Promotion> = {},
): Promotion => Object.assign(Object.create(Object.getPrototypeOf(promotion)), promotion, changes)
