import type { Screens } from '../foundation/navigation/Screens'
import { TicketScreen } from './entry/TicketScreen'

export const screens = {
  TicketScreen: () => TicketScreen,
} satisfies Screens
