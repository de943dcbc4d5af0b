import type { Screens } from '../foundation/navigation/Screens'
import { HomeScreen } from './HomeScreen'
import { VirtualTourScreen } from './tour/VirtualTourScreen'

export const screens = {
  HomeScreen: () => HomeScreen,
  VirtualTourScreen: () => VirtualTourScreen,
} satisfies Screens
