import { createClock } from './clock.ts'
import { createSession } from './data/session.ts'
import { createAccount } from './data/account.ts'
import { createPlayers } from './data/players.ts'
import { createLocations } from './data/profile.ts'
import { createDevice } from './data/device.ts'
import { createTickets } from './data/tickets.ts'
import { createGames } from './data/games.ts'
import { createPromotions } from './data/promotions.ts'
import { createLoyalty } from './data/loyalty.ts'
import { createRewards } from './data/rewards.ts'
import { createMedia } from './data/media.ts'
import { createVendor } from './data/vendor.ts'
import { createSite } from './data/site.ts'
import { createOperations } from './data/operations.ts'

/** All that the back ends know. Requests change it; a reset makes a new one. */
export function createWorld() {
  const clock = createClock()
  return {
    session: createSession(),
    account: createAccount(),
    players: createPlayers(clock),
    locations: createLocations(),
    device: createDevice(),
    tickets: createTickets(clock),
    games: createGames(clock),
    promotions: createPromotions(clock),
    loyalty: createLoyalty(clock),
    rewards: createRewards(clock),
    media: createMedia(clock),
    vendor: createVendor(clock),
    site: createSite(),
    operations: createOperations(),
  }
}

export type World = ReturnType<typeof createWorld>
