import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { mainTabs } from '../foundation/navigation/routeTree'
import { navigatorOf } from './navigatorOf'
import { unmountedOnBlur } from './unmountedOnBlur'

const Tab = createBottomTabNavigator()

const tabs = [
  { route: 'HomeTab', label: 'HOME', hint: 'Home Tab' },
  { route: 'BuyTab', label: 'BUY', hint: 'Buy Tab' },
  { route: 'EarnTab', label: 'EARN', hint: 'Earn Tab' },
  { route: 'RewardTab', label: 'REWARDS', hint: 'Rewards Tab' },
  { route: 'ProfileScreenTab', label: 'SIGN IN', hint: 'Sign In Tab' },
] as const

// The Buy tab keeps its place; the others start at their first screen with every visit.
const stacks = {
  HomeTab: unmountedOnBlur(navigatorOf(mainTabs.HomeTab)),
  BuyTab: navigatorOf(mainTabs.BuyTab),
  EarnTab: unmountedOnBlur(navigatorOf(mainTabs.EarnTab)),
  RewardTab: unmountedOnBlur(navigatorOf(mainTabs.RewardTab)),
  ProfileScreenTab: unmountedOnBlur(navigatorOf(mainTabs.ProfileScreenTab)),
}

export function MainTabNavigator() {
  return (
    <Tab.Navigator
      backBehavior="none"
      screenOptions={{ headerShown: false, tabBarHideOnKeyboard: true }}
    >
      {tabs.map(({ route, label, hint }) => (
        <Tab.Screen
          key={route}
          name={route}
          component={stacks[route]}
          options={{ tabBarLabel: label, tabBarAccessibilityLabel: hint }}
        />
      ))}
    </Tab.Navigator>
  )
}
