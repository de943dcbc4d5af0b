import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useAppContext } from '../foundation/config/AppContext'
import { mainTabs } from '../foundation/navigation/routeTree'
import { isLoggedInToNeo } from '../store/slices/authentication'
import { useAppSelector } from '../store/hooks'
import { CustomIcon } from '../ui/icons/CustomIcon'
import { CustomIconTypes } from '../ui/icons/CustomIconTypes'
import { getHighEmphasis } from '../ui/theme/emphasis'
import { useTheme } from '../ui/theme/useTheme'
import { sizeVariables } from '../ui/theme/variables'
import { typography } from '../ui/typography'
import { stackOf } from './stackOf'
import { unmountedOnBlur } from './unmountedOnBlur'
import { Text } from '../ui/Text'

const Tab = createBottomTabNavigator()
const barHeight = 56

// The Buy tab keeps its place; the others start at their first screen with every visit.
const stacks = {
  HomeTab: unmountedOnBlur(stackOf(mainTabs.HomeTab, { HomeScreen: { title: 'Welcome' } })),
  BuyTab: stackOf(mainTabs.BuyTab, { GameListingScreen: { title: 'Games' } }),
  EarnTab: unmountedOnBlur(stackOf(mainTabs.EarnTab, { EarnScreenNavigator: { title: 'Earn' } })),
  RewardTab: unmountedOnBlur(stackOf(mainTabs.RewardTab)),
  ProfileScreenTab: unmountedOnBlur(
    stackOf(mainTabs.ProfileScreenTab, { ProfileScreenNavigator: { title: 'Profile' } }),
  ),
}

type TabLook = {
  label: string
  hint: string
  /** The icon of the tab in view, and that of the others. */
  icons: [active: string, inactive: string]
}

const icon = CustomIconTypes

const looks = {
  home: { label: 'HOME', hint: 'Home Tab', icons: [icon.qvHomeSolid, icon.qvHome] },
  buy: { label: 'BUY', hint: 'Buy Tab', icons: [icon.qvBuySolid, icon.qvBuy] },
  games: { label: 'GAMES', hint: 'Buy Tab', icons: [icon.qvGamesSolid, icon.qvGamesOutline] },
  earn: { label: 'EARN', hint: 'Earn Tab', icons: [icon.qvEarnSolid, icon.qvEarn] },
  rewards: { label: 'REWARDS', hint: 'Rewards Tab', icons: [icon.qvRewardsSolid, icon.qvRewards] },
  account: { label: 'ACCOUNT', hint: 'Profile Tab', icons: [icon.qvAccountSolid, icon.qvAccount] },
  signIn: { label: 'SIGN IN', hint: 'Sign In Tab', icons: [icon.qvSignInSolid, icon.qvSignIn] },
} satisfies Record<string, TabLook>

export function MainTabNavigator() {
  const { authorizedFlags } = useAppContext()
  const isSignedIn = useAppSelector(isLoggedInToNeo)
  const { colors } = useTheme()
  const { bottom } = useSafeAreaInsets()

  const optionsOf = (
    { label, hint, icons: [active, inactive] }: TabLook,
    colorOf = (focused: boolean) => (focused ? colors.accent : colors.text),
  ) => ({
    tabBarAccessibilityLabel: hint,
    tabBarButtonTestID: hint,
    tabBarIcon: ({ focused }: { focused: boolean }) => (
      <CustomIcon
        name={focused ? active : inactive}
        size={sizeVariables.iconSizeDefault}
        color={getHighEmphasis(colorOf(focused))}
      />
    ),
    tabBarLabel: ({ focused }: { focused: boolean }) => (
      <Text
        numberOfLines={1}
        style={[typography().captionSemiBold, { color: getHighEmphasis(colorOf(focused)) }]}
      >
        {label}
      </Text>
    ),
  })

  return (
    <Tab.Navigator
      backBehavior="none"
      screenOptions={{
        headerShown: false,
        tabBarHideOnKeyboard: true,
        tabBarLabelPosition: 'below-icon',
        tabBarStyle: { backgroundColor: colors.background, height: barHeight + bottom },
      }}
    >
      <Tab.Screen name="HomeTab" component={stacks.HomeTab} options={optionsOf(looks.home)} />
      <Tab.Screen
        name="BuyTab"
        component={stacks.BuyTab}
        options={optionsOf(authorizedFlags?.includes('DRAW_GAMES') ? looks.games : looks.buy)}
      />
      <Tab.Screen name="EarnTab" component={stacks.EarnTab} options={optionsOf(looks.earn)} />
      <Tab.Screen
        name="RewardTab"
        component={stacks.RewardTab}
        options={optionsOf(looks.rewards)}
      />
      <Tab.Screen
        name="ProfileScreenTab"
        component={stacks.ProfileScreenTab}
        options={
          isSignedIn
            ? optionsOf(looks.account)
            : {
                ...optionsOf(looks.signIn, () => colors.accentContrast),
                tabBarItemStyle: { backgroundColor: colors.accent, borderRadius: 10 },
              }
        }
      />
    </Tab.Navigator>
  )
}
