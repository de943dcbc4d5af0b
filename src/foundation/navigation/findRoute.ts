import type { NavigationState, PartialState } from '@react-navigation/native'

/** The routes of a navigator by name. One that holds a navigator has that one's routes in turn. */
export type RouteTable = { readonly [name: string]: RouteTable }

type State = NavigationState | PartialState<NavigationState>
type Route = State['routes'][number]

const shownRoute = ({ routes, index = routes.length - 1 }: State) => routes[index]

/** Whether one of the navigators from the screen in view out to the root registers the route. */
function isOnTheWay(state: State | undefined, name: string): boolean {
  if (!state) return false
  return !!state.routeNames?.includes(name) || isOnTheWay(shownRoute(state)?.state, name)
}

/** The key of the nearest stack around the screen in view that has the route. */
export function findStack(state: State | undefined, name: string): string | undefined {
  if (!state) return undefined
  const isOwn = state.type === 'stack' && state.routeNames?.includes(name)
  return findStack(shownRoute(state)?.state, name) ?? (isOwn ? state.key : undefined)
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

/** The page in view; nothing while the navigator that it lies in has yet to be drawn. */
export function findPage(state: State | undefined, table: RouteTable): Route | undefined {
  const route = state && shownRoute(state)
  const routes = table[route?.name ?? ''] ?? {}
  if (route?.state) return findPage(route.state, routes)
  return Object.keys(routes).length ? undefined : route
}

const allWays = (table: RouteTable, name: string): string[][] =>
  Object.entries(table).flatMap(([route, routes]) => [
    ...(route === name ? [[route]] : []),
    ...allWays(routes, name).map((way) => [route, ...way]),
  ])

export const hasRoute = (table: RouteTable, name: string): boolean =>
  Object.entries(table).some(([route, routes]) => route === name || hasRoute(routes, name))

/** The tabs and what lies above them come first, then the menu's other pages, then those in front. */
const detour = ([first, second, ...inner]: string[]) =>
  inner.length + (first !== 'Drawer' ? 200 : second === 'Home' ? 0 : 100)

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
    allWays(readRoutes(), name).sort((one, other) => detour(one) - detour(other))[0]
  )
}

type Request = { name: string; params?: object }
type NestedTarget = { screen?: string; params?: NestedTarget }

/** A nested target that the named navigator lacks is asked for by itself, where another one has it. */
export function findTarget(request: Request, readRoutes: () => RouteTable): Request {
  let target: NestedTarget | undefined = request.params
  if (!target?.screen) return request

  const table = readRoutes()
  let navigators = tablesOf(table, request.name)
  while (target?.screen && navigators.length) {
    const { screen, params }: NestedTarget = target
    if (!navigators.some((routes) => screen in routes)) {
      return hasRoute(table, screen) ? { name: screen, params } : request
    }
    navigators = navigators.flatMap((routes) => withRoutes(routes[screen]))
    target = params
  }
  return request
}

const withRoutes = (routes: RouteTable = {}) => (Object.keys(routes).length ? [routes] : [])

const tablesOf = (table: RouteTable, name: string): RouteTable[] =>
  Object.entries(table).flatMap(([route, routes]) => [
    ...(route === name ? withRoutes(routes) : []),
    ...tablesOf(routes, name),
  ])
