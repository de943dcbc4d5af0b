import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack'
import type { ComponentType } from 'react'
import type { RouteTable, ScreenName } from '../foundation/navigation/routeTree'
import { startCase } from '../foundation/text/startCase'
import { PlaceholderScreen } from './PlaceholderScreen'
import { screens } from './screens'

const navigators = new WeakMap<RouteTable, ComponentType>()
const placeholders = new Map<string, ComponentType>()

/** What a route of the tree opens: a screen, or the stack navigator of its own table. */
export function componentOf(target: string | RouteTable): ComponentType {
  if (typeof target !== 'string') return navigatorOf(target)
  return screens[target as ScreenName] ?? placeholderOf(target)
}

/** The stack navigator of a table of routes; always the same component for the same table. */
export function navigatorOf(
  routes: RouteTable,
  options: StackNavigationOptions = {},
): ComponentType {
  const known = navigators.get(routes)
  if (known) return known

  const Stack = createStackNavigator()
  function RoutesStack() {
    return (
      <Stack.Navigator screenOptions={{ headerMode: 'float', ...options }}>
        {Object.entries(routes).map(([name, target]) => (
          <Stack.Screen
            key={name}
            name={name}
            component={componentOf(target)}
            // A navigator of its own brings its own header.
            options={{ headerShown: typeof target === 'string', title: startCase(name) }}
          />
        ))}
      </Stack.Navigator>
    )
  }
  navigators.set(routes, RoutesStack)
  return RoutesStack
}

function placeholderOf(name: string): ComponentType {
  const known = placeholders.get(name)
  if (known) return known

  const Placeholder = () => <PlaceholderScreen name={name} />
  placeholders.set(name, Placeholder)
  return Placeholder
}
