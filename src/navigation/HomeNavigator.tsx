import { createStackNavigator } from '@react-navigation/stack'
import { homeNavigator } from '../foundation/navigation/routeTree'
import { MainTabNavigator } from './MainTabNavigator'
import { componentOf } from './navigatorOf'

const Stack = createStackNavigator()
const { Tabs: _, ...pages } = homeNavigator

/** The tabs, and the pages that open above them. */
export function HomeNavigator() {
  return (
    <Stack.Navigator initialRouteName="Tabs">
      <Stack.Screen name="Tabs" component={MainTabNavigator} options={{ headerShown: false }} />
      {Object.entries(pages).map(([name, target]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={componentOf(target)}
          options={{ headerShown: typeof target === 'string' }}
        />
      ))}
    </Stack.Navigator>
  )
}
