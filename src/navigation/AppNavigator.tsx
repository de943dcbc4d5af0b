import { createStackNavigator, TransitionPresets } from '@react-navigation/stack'
import { useAppContext } from '../foundation/config/AppContext'
import { routeTree } from '../foundation/navigation/routeTree'
import { DrawerNavigator } from './DrawerNavigator'
import { componentOf } from './stackOf'

const Stack = createStackNavigator()
const { Drawer: _, ...modalPages } = routeTree

/** The outermost navigator: the drawer, and the pages that slide in above everything else. */
export function AppNavigator() {
  const { authorizedFlags } = useAppContext()
  const startsWithSignIn = authorizedFlags?.includes('PRE_SIGNIN')

  return (
    <Stack.Navigator
      initialRouteName={startsWithSignIn ? 'PreSignInWebViewScreen' : 'Drawer'}
      screenOptions={{
        headerShown: false,
        presentation: 'modal',
        ...TransitionPresets.ModalTransition,
      }}
    >
      <Stack.Screen name="Drawer" component={DrawerNavigator} />
      {Object.entries(modalPages).map(([name, target]) => (
        <Stack.Screen key={name} name={name} component={componentOf(target)} />
      ))}
    </Stack.Navigator>
  )
}
