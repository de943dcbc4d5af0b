import { CartButtonCartButton } from './CartButtonCartButton'
import type { Labels } from './HeaderButton'

/** What stands at the right of the first screens. */
export const HeaderRightButtons = (labels: Labels) => <CartButtonCartButton {...labels} />
