import { createContext, useContext, useLayoutEffect, type ReactNode } from 'react'
import { hasRoute, type RouteTable } from './findRoute'
import { NavigationUtil } from './NavigationUtil'

const HasRoute = createContext<(name: string) => boolean>(NavigationUtil.hasRoute)

/**
 * Answers whether this player has a route, right from the first drawing on. A button for one that is
 * missing doesn't show. Elsewhere than in components `NavigationUtil.hasRoute` answers it.
 */
export const useHasRoute = () => useContext(HasRoute)

type Props = { readRoutes: () => RouteTable; children: ReactNode }

/** Tells its content, and the navigation service, which routes there are for this player. */
export function PlayerRoutes({ readRoutes, children }: Props) {
  const routes = readOnce(readRoutes)

  // The routes are told before the effects of any screen, which may open others.
  useLayoutEffect(() => NavigationUtil.setRoutes(routes))

  return <HasRoute value={(name) => hasRoute(routes(), name)}>{children}</HasRoute>
}

/** Reads the routes when they are first needed. */
function readOnce(readRoutes: () => RouteTable) {
  let routes: RouteTable | undefined
  return () => (routes ??= readRoutes())
}
