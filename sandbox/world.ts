import type { Clock } from './clock.ts'
import { createSession } from './data/session.ts'
import { createAccount } from './data/account.ts'
import { createProfile } from './data/profile.ts'
import { createDevice } from './data/device.ts'
import { createTickets } from './data/tickets.ts'
import { createGames } from './data/games.ts'
import { createPromotions } from './data/promotions.ts'
import { createLoyalty } from './data/loyalty.ts'
import { createHistory } from './data/history.ts'
import { createRewards } from './data/rewards.ts'
import { createMedia } from './data/media.ts'
import { createVendor } from './data/vendor.ts'
import { createSite } from './data/site.ts'

/** All that the back ends know. Requests change it; a reset makes a new one. */
export function createWorld(clock: Clock) {
  return {
    session: createSession(clock),
    account: createAccount(clock),
    profile: createProfile(clock),
    device: createDevice(clock),
    tickets: createTickets(clock),
    games: createGames(clock),
    promotions: createPromotions(clock),
    loyalty: createLoyalty(clock),
    history: createHistory(clock),
    rewards: createRewards(clock),
    media: createMedia(clock),
    vendor: createVendor(clock),
    site: createSite(clock),
  }
}

export type World = ReturnType<typeof createWorld>
