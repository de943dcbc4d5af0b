import {
  createDrawerNavigator,
  DrawerContent,
  type DrawerContentComponentProps,
} from '@react-navigation/drawer'
import { useDeferredValue } from 'react'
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
      drawerContent={(props) => <Menu {...props} />}
      screenOptions={{ headerShown: false, drawerStyle: { width: '80%' } }}
    >
      <Drawer.Screen name="Home" component={HomeNavigator} />
      {Object.entries(pages).map(([name, target]) => (
        <Drawer.Screen key={name} name={name} component={pageOf(target)} />
      ))}
    </Drawer.Navigator>
  )
}

/** The menu is closed at first: the screen in view is drawn before it. */
function Menu(props: DrawerContentComponentProps) {
  const isDue = useDeferredValue(true, false)
  return isDue && <DrawerContent {...props} />
}

const focusedPages = new Map<unknown, ReturnType<typeof componentOf>>()

function pageOf(target: Parameters<typeof componentOf>[0]) {
  const page = focusedPages.get(target) ?? unmountedOnBlur(componentOf(target))
  focusedPages.set(target, page)
  return page
}
