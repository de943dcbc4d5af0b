import type { Routes } from '../http.ts'
import { sessionRoutes } from './session.ts'
import { accountRoutes } from './account.ts'
import { profileRoutes } from './profile.ts'
import { deviceRoutes } from './device.ts'
import { ticketsRoutes } from './tickets.ts'
import { gamesRoutes } from './games.ts'
import { promotionsRoutes } from './promotions.ts'
import { loyaltyRoutes } from './loyalty.ts'
import { historyRoutes } from './history.ts'
import { rewardsRoutes } from './rewards.ts'
import { mediaRoutes } from './media.ts'
import { vendorRoutes } from './vendor.ts'

/** The gateways' families; the first that knows a path answers it. */
export const routes: Routes[] = [
  sessionRoutes,
  accountRoutes,
  profileRoutes,
  deviceRoutes,
  ticketsRoutes,
  gamesRoutes,
  promotionsRoutes,
  loyaltyRoutes,
  historyRoutes,
  rewardsRoutes,
  mediaRoutes,
  // The gateway lists the vendor's games.
  vendorRoutes,
]
