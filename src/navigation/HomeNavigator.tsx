import { createStackNavigator } from '@react-navigation/stack'
import { homeNavigator } from '../foundation/navigation/routeTree'
import { MainTabNavigator } from './MainTabNavigator'
import { routesOf } from './stackOf'
import { useHeaderOptions } from './useHeaderOptions'

const Stack = createStackNavigator()
const { Tabs: _, ...pages } = homeNavigator

/** The tabs, and the pages that open above them. */
export function HomeNavigator() {
  return (
    <Stack.Navigator initialRouteName="Tabs" screenOptions={useHeaderOptions()}>
      <Stack.Screen name="Tabs" component={MainTabNavigator} options={{ headerShown: false }} />
      {routesOf(Stack, pages)}
    </Stack.Navigator>
  )
}
