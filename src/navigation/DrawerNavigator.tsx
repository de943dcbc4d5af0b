import {
  createDrawerNavigator,
  DrawerContent,
  useDrawerStatus,
  type DrawerContentComponentProps,
} from '@react-navigation/drawer'
import { useEffect, useState, type ComponentType, type ReactNode } from 'react'
import { useAppContext } from '../foundation/config/AppContext'
import { defaultDrawerMenu, eInstantDrawerMenu } from '../foundation/navigation/routeTree'
import { startCase } from '../foundation/text/startCase'
import { onBackButton } from '../platform/backButton'
import { Reachable } from '../platform/Reachable'
import { getHighEmphasis } from '../ui/theme/emphasis'
import { useTheme } from '../ui/theme/useTheme'
import { typography } from '../ui/typography'
import { HomeNavigator } from './HomeNavigator'
import { componentOf } from './stackOf'
import { unmountedOnBlur } from './unmountedOnBlur'

const Drawer = createDrawerNavigator()

/** The side menu and its pages. */
export function DrawerNavigator() {
  const { authorizedFlags } = useAppContext()
  const { colors } = useTheme()
  const menu = authorizedFlags?.includes('EINSTANT_MENU') ? eInstantDrawerMenu : defaultDrawerMenu

  return (
    <Drawer.Navigator
      initialRouteName="Home"
      backBehavior="initialRoute"
      drawerContent={(props) => <Menu {...props} />}
      screenLayout={({ children }) => <Page>{children}</Page>}
      screenOptions={{
        headerShown: false,
        drawerStyle: { width: '80%' },
        drawerLabelStyle: typography().button,
        drawerActiveTintColor: colors.accent,
        drawerInactiveTintColor: getHighEmphasis(colors.text),
      }}
    >
      {Object.keys(menu).map((name) => (
        <Drawer.Screen
          key={name}
          name={name}
          component={pages[name as keyof typeof pages]}
          options={{ title: startCase(name) }}
        />
      ))}
    </Drawer.Navigator>
  )
}

/** These are as they were left when the player comes back; the others start anew. */
const keptPages = ['Privacy', 'AboutApp', 'MainCartScreen']

const pages = Object.fromEntries(
  Object.entries({ ...defaultDrawerMenu, ...eInstantDrawerMenu }).map(([name, target]) => {
    const page = name === 'Home' ? HomeNavigator : componentOf(target)
    return [name, keptPages.includes(name) ? page : unmountedOnBlur(page)]
  }),
) as Record<keyof typeof defaultDrawerMenu | keyof typeof eInstantDrawerMenu, ComponentType>

const useIsMenuOpen = () => useDrawerStatus() === 'open'

function Menu(props: DrawerContentComponentProps) {
  const isOpen = useIsMenuOpen()
  const [isDue, setDue] = useState(false)

  // The closed menu waits until the screen in view has been drawn and can be used.
  useEffect(() => {
    const timer = setTimeout(() => setDue(true), 300)
    return () => clearTimeout(timer)
  }, [])

  useEffect(() => {
    if (!isOpen) return
    // In a browser the menu closes on the back key by itself, just before anybody is asked.
    const stop = onBackButton(() => true)
    return () => void setTimeout(stop)
  }, [isOpen])

  return <Reachable when={isOpen}>{(isDue || isOpen) && <DrawerContent {...props} />}</Reachable>
}

const Page = ({ children }: { children: ReactNode }) => (
  <Reachable when={!useIsMenuOpen()}>{children}</Reachable>
)
