import type { NavigationState, PartialState } from '@react-navigation/native'

/** The routes of a navigator by name. One that holds a navigator has that one's routes in turn. */
export type RouteTable = { readonly [name: string]: RouteTable }

type State = NavigationState | PartialState<NavigationState>

const shownRoute = ({ routes, index = routes.length - 1 }: State) => routes[index]

/** Whether one of the navigators from the screen in view out to the root registers the route. */
function isOnTheWay(state: State | undefined, name: string): boolean {
  if (!state) return false
  return !!state.routeNames?.includes(name) || isOnTheWay(shownRoute(state)?.state, name)
}

/** The way to a route that lies open under the screen in view. */
function wayToOpenRoute(state: State | undefined, name: string): string[] | undefined {
  if (!state) return undefined
  const shown = shownRoute(state)
  const open = state.type === 'stack' ? [...state.routes].reverse() : shown ? [shown] : []
  for (const route of open) {
    const inner = route.name === name ? [] : wayToOpenRoute(route.state, name)
    if (inner) return [route.name, ...inner]
  }
  return undefined
}

const allWays = (table: RouteTable, name: string): string[][] =>
  Object.entries(table).flatMap(([route, routes]) => [
    ...(route === name ? [[route]] : []),
    ...allWays(routes, name).map((way) => [route, ...way]),
  ])

/** Some routes are registered only for some players; a navigator not yet drawn may have them all. */
function isRegistered(state: State | undefined, [name, ...inner]: string[]): boolean {
  if (!state || name === undefined) return true
  if (state.routeNames && !state.routeNames.includes(name)) return false
  return isRegistered(state.routes.findLast((route) => route.name === name)?.state, inner)
}

/** The app itself comes before the pages in front of it, and a short way before a long one. */
const detour = ([first, ...inner]: string[]) => inner.length + (first === 'Drawer' ? 0 : 100)

/**
 * The route names to open one after the other, from a navigator on the way to the root, to get to
 * a route: itself alone where it can be reached directly, nothing where no navigator has it.
 */
export function findRoute(
  state: State,
  name: string,
  readRoutes: () => RouteTable,
): string[] | undefined {
  if (isOnTheWay(state, name)) return [name]
  return (
    wayToOpenRoute(state, name) ??
    allWays(readRoutes(), name)
      .sort((one, other) => detour(one) - detour(other))
      .find((way) => isRegistered(state, way))
  )
}
