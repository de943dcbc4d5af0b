import type { Screens } from '../foundation/navigation/Screens'

export const screens = {} satisfies Screens
