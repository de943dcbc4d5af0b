import { createStackNavigator } from '@react-navigation/stack'
import type { ComponentType } from 'react'
import type { RouteTable, ScreenName } from '../foundation/navigation/routeTree'
import { startCase } from '../foundation/text/startCase'
import { PlaceholderScreen } from './PlaceholderScreen'
import { screens } from './screens'
import { useHeaderOptions } from './useHeaderOptions'

type RouteDetails = { title?: string; initialParams?: object }

/** What the routes of a table are called in the header, and opened with. */
export type Details<Routes extends RouteTable> = { [Name in keyof Routes]?: RouteDetails }

/** The stack navigator of a table of routes. */
export function stackOf<Routes extends RouteTable>(
  routes: Routes,
  details?: Details<Routes>,
): ComponentType {
  const Stack = createStackNavigator()

  return function RoutesStack() {
    return (
      <Stack.Navigator screenOptions={useHeaderOptions()}>
        {routesOf(Stack, routes, details)}
      </Stack.Navigator>
    )
  }
}

/** The routes of a table, as children of a stack navigator. */
export const routesOf = <Routes extends RouteTable>(
  { Screen }: Pick<ReturnType<typeof createStackNavigator>, 'Screen'>,
  routes: Routes,
  details: Details<Routes> = {},
) =>
  Object.entries(routes).map(([name, target]) => {
    const { title = startCase(name), initialParams } = details[name] ?? {}
    return (
      <Screen
        key={name}
        name={name}
        component={componentOf(target)}
        initialParams={initialParams}
        // A navigator of its own brings its own header.
        options={{ title, headerShown: typeof target === 'string' }}
      />
    )
  })

const components = new Map<string | RouteTable, ComponentType>()

/** What a route of the tree opens, always the same: a screen, or the stack of its own table. */
export function componentOf(target: string | RouteTable): ComponentType {
  const component = components.get(target) ?? createComponent(target)
  components.set(target, component)
  return component
}

function createComponent(target: string | RouteTable): ComponentType {
  if (typeof target !== 'string') return stackOf(target)
  return screens[target as ScreenName] ?? (() => <PlaceholderScreen name={target} />)
}
