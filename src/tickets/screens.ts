import type { Screens } from '../foundation/navigation/Screens'
import { toCome } from '../ui/PlaceholderScreen'
import { TicketScreen } from './entry/TicketScreen'

export const screens = {
  ScanTicketScreen: toCome,
  TicketScreen: () => TicketScreen,
} satisfies Screens
