import { createDrawerNavigator } from '@react-navigation/drawer'
import { useAppContext } from '../foundation/config/AppContext'
import { defaultDrawerMenu, eInstantDrawerMenu } from '../foundation/navigation/routeTree'
import { HomeNavigator } from './HomeNavigator'
import { componentOf } from './navigatorOf'
import { unmountedOnBlur } from './unmountedOnBlur'

const Drawer = createDrawerNavigator()

/** The side menu and its pages. */
export function DrawerNavigator() {
  const { authorizedFlags } = useAppContext()
  const hasEInstantMenu = authorizedFlags?.includes('EINSTANT_MENU')
  const { Home: _, ...pages } = hasEInstantMenu ? eInstantDrawerMenu : defaultDrawerMenu

  return (
    <Drawer.Navigator
      initialRouteName="Home"
      backBehavior="initialRoute"
      screenOptions={{ headerShown: false, drawerStyle: { width: '80%' } }}
    >
      <Drawer.Screen name="Home" component={HomeNavigator} />
      {Object.entries(pages).map(([name, target]) => (
        <Drawer.Screen key={name} name={name} component={pageOf(target)} />
      ))}
    </Drawer.Navigator>
  )
}

const focusedPages = new Map<unknown, ReturnType<typeof componentOf>>()

function pageOf(target: Parameters<typeof componentOf>[0]) {
  const page = focusedPages.get(target) ?? unmountedOnBlur(componentOf(target))
  focusedPages.set(target, page)
  return page
}
