import type { Screens } from '../foundation/navigation/Screens'
import { EinstantHistoryDetails } from './details/EinstantHistoryDetails'
import { RewardsHistoryDetails } from './details/RewardsHistoryDetails'
import { SecondChanceHistoryDetails } from './details/SecondChanceHistoryDetails'
import { TicketEntryHistoryDetails } from './details/TicketEntryHistoryDetails'
import { HistoryScreen } from './HistoryScreen'
import { UserPastActivityHistory } from './past/UserPastActivityHistory'
import { UserPastTicketsHistory } from './past/UserPastTicketsHistory'

export const screens = {
  EinstantHistoryDetails: () => EinstantHistoryDetails,
  HistoryScreen: () => HistoryScreen,
  RewardsHistoryDetails: () => RewardsHistoryDetails,
  SecondChanceHistoryDetails: () => SecondChanceHistoryDetails,
  TicketEntryHistoryDetails: () => TicketEntryHistoryDetails,
  UserPastActivityHistory: () => UserPastActivityHistory,
  UserPastTicketsHistory: () => UserPastTicketsHistory,
} satisfies Screens
