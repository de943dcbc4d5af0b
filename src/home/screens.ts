import type { Screens } from '../foundation/navigation/Screens'
import { toCome } from '../ui/PlaceholderScreen'

export const screens = {
  HomeScreen: toCome,
  VirtualTourScreen: toCome,
} satisfies Screens
