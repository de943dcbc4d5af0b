import type { RouteTable } from '../foundation/navigation/findRoute'
import type { Routes, Situation } from './Route'
import { rootRoutes } from './stacks/root'

const nobody: Situation = { has: () => false, hasFastPlay: false, isSignedIn: false }

const tableOf = (routes: Routes): RouteTable =>
  Object.fromEntries(
    Object.entries(routes).map(([name, { screen }]) => [
      name,
      typeof screen === 'string' ? {} : tableOf(screen.routes(nobody)),
    ]),
  )

/** Every route of the app, also those that only some players have. */
export const routeTable = () => tableOf(rootRoutes(nobody))
