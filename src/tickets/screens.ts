import type { Screens } from '../foundation/navigation/Screens'
import { TicketScreen } from './entry/TicketScreen'
import { ScanTicketScreen } from './scanner/ScanTicketScreen'

export const screens = {
  ScanTicketScreen: () => ScanTicketScreen,
  TicketScreen: () => TicketScreen,
} satisfies Screens
