import type { Screens } from '../foundation/navigation/Screens'
import { toCome } from '../ui/PlaceholderScreen'

export const screens = {
  EinstantHistoryDetails: toCome,
  HistoryScreen: toCome,
  RewardsHistoryDetails: toCome,
  SecondChanceHistoryDetails: toCome,
  TicketEntryHistoryDetails: toCome,
  UserPastActivityHistory: toCome,
  UserPastTicketsHistory: toCome,
} satisfies Screens
