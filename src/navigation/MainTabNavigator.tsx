import {
  createBottomTabNavigator,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { NavigationUtil } from '../foundation/navigation/NavigationUtil'
import { useAppSelector } from '../store/hooks'
import { CustomIconTypes } from '../ui/icons/CustomIconTypes'
import { InFront } from '../ui/InFront'
import { leaveAllPages, leavePage } from '../ui/leavePage'
import { getHighEmphasis } from '../ui/theme/emphasis'
import { useTheme } from '../ui/theme/useTheme'
import { returning } from './returning'
import type { Navigator, Routes } from './Route'
import { EarnTabStackNavigator, RewardsTabStackNavigator } from './stacks/earn'
import { BuyStackNavigator, HomeStackNavigator, ProfileStackNavigator } from './stacks/tabs'
import { HighlightedTabBarButton } from './tabBar/HighlightedTabBarButton'
import { ProfileScreenTabIcon } from './tabBar/ProfileScreenTabIcon'
import { ProfileScreenTabLabel } from './tabBar/ProfileScreenTabLabel'
import { TabBarComponent } from './tabBar/TabBarComponent'
import { badgeStyle } from './tabBar/TabBarStyles'
import { TabIcon } from './tabBar/TabIcon'
import { TabLabel } from './tabBar/TabLabel'
import { useSituation } from './useSituation'
import { WhileChosen } from './WhileChosen'

const Tab = createBottomTabNavigator()

const navigators = {
  HomeTab: HomeStackNavigator,
  BuyTab: BuyStackNavigator,
  EarnTab: EarnTabStackNavigator,
  RewardTab: RewardsTabStackNavigator,
  ProfileScreenTab: ProfileStackNavigator,
} satisfies Record<string, Navigator>

type TabName = keyof typeof navigators

/** Where a press on the tab in view leads back to. */
const firstPages: Partial<Record<TabName, string>> = {
  EarnTab: 'EarnScreen',
  RewardTab: 'Rewards',
  ProfileScreenTab: 'ProfileScreen',
}

const look = (hint: string, name: string, activeIcon: string, inactiveIcon: string) => ({
  tabBarAccessibilityLabel: hint,
  tabBarButtonTestID: hint,
  tabBarIcon: TabIcon({ name, activeIcon, inactiveIcon }),
  tabBarLabel: TabLabel(name),
})

const icon = CustomIconTypes

const looks = {
  home: look('Home Tab', 'Home', icon.qvHomeSolid, icon.qvHome),
  buy: look('Buy Tab', 'Buy', icon.qvBuySolid, icon.qvBuy),
  games: look('Buy Tab', 'Games', icon.qvGamesSolid, icon.qvGamesOutline),
  earn: look('Earn Tab', 'Earn', icon.qvEarnSolid, icon.qvEarn),
  rewards: look('Rewards Tab', 'Rewards', icon.qvRewardsSolid, icon.qvRewards),
}

const profileLook: BottomTabNavigationOptions = {
  tabBarIcon: ({ focused }) => <ProfileScreenTabIcon focused={focused} />,
  tabBarLabel: ({ focused }) => <ProfileScreenTabLabel focused={focused} />,
  tabBarButton: (props) => <HighlightedTabBarButton {...props} />,
}

/** The five tabs, each a stack of its own. */
function MainTabs() {
  const { has, isSignedIn } = useSituation()
  const { colors } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const counts = useAppSelector((state) => state.entitiesNotifications.PlayerEntitiesNotifications)
  const notifications = counts?.reduce((sum, { EventsCount }) => sum + EventsCount, 0)
  const hasBadge = has('PIP_NOTIFICATION') && isSignedIn && notifications > 0
  const profileHint = isSignedIn ? 'Profile Tab' : 'Sign In Tab'

  const tab = (
    name: TabName,
    options: BottomTabNavigationOptions,
    target: { initial: boolean; params?: object } = { initial: false },
  ) => (
    <Tab.Screen
      name={name}
      component={navigators[name]}
      options={options}
      listeners={({ navigation }) => ({
        tabPress: (event) => {
          event.preventDefault()
          const open = () => navigation.navigate('Tabs', { screen: name, ...target })
          if (!navigation.isFocused()) return leaveAllPages(open)
          open()
          const first = firstPages[name]
          if (first && NavigationUtil.getCurrentRoute()?.name !== first) {
            leavePage(() => NavigationUtil.backTo(first))
          }
        },
      })}
    />
  )

  return (
    <Tab.Navigator
      backBehavior="none"
      UNSTABLE_router={returning}
      tabBar={(props) => <TabBarComponent {...props} />}
      // The Buy tab keeps its place; the others start at their first screen with every visit.
      screenLayout={({ route, children }) => {
        const Layout = route.name === 'BuyTab' ? InFront : WhileChosen
        return <Layout>{children}</Layout>
      }}
      screenOptions={{
        headerShown: false,
        tabBarHideOnKeyboard: true,
        tabBarLabelPosition: 'below-icon',
        tabBarActiveTintColor: getHighEmphasis(colors.accent),
        tabBarInactiveTintColor: getHighEmphasis(colors.text),
        tabBarStyle: { height: 56 + bottom },
        tabBarBadgeStyle: badgeStyle,
      }}
    >
      {tab('HomeTab', looks.home, { initial: true })}
      {has('DRAW_GAMES')
        ? tab('BuyTab', looks.games, { initial: true, params: { screen: 'GameListingScreen' } })
        : tab('BuyTab', looks.buy, { initial: true, params: { screen: 'BuyScreen' } })}
      {tab('EarnTab', looks.earn)}
      {tab('RewardTab', looks.rewards)}
      {tab('ProfileScreenTab', {
        ...profileLook,
        tabBarAccessibilityLabel: profileHint,
        tabBarButtonTestID: profileHint,
        tabBarBadge: hasBadge ? notifications : undefined,
      })}
    </Tab.Navigator>
  )
}

const routes = (): Routes =>
  Object.fromEntries(Object.entries(navigators).map(([name, screen]) => [name, { screen }]))

export const MainTabNavigator: Navigator = Object.assign(MainTabs, { routes })
