import { NavigationContainer, type NavigationState } from '@react-navigation/native'
import { useEffect } from 'react'
import { PaperProvider } from 'react-native-paper'
import { AnalyticListener } from '../foundation/AnalyticListener'
import { googleAnalyticsTracker } from '../foundation/googleAnalyticsTracker'
import { NavigationUtil } from '../foundation/navigation/NavigationUtil'
import { AppNavigator } from '../navigation/AppNavigator'
import { hideSplash } from '../platform/splash'
import { useAppSelector } from '../store/hooks'
import { SpinnerOverlay } from '../ui/SpinnerOverlay'
import { getHighEmphasis } from '../ui/theme/emphasis'
import { materialThemeColor } from '../ui/theme/InternalTheme'
import { MvThemeProvider, useTheme } from '../ui/theme/useTheme'
import { typography } from '../ui/typography'

/** What every screen lives in: the theme, the app-wide dialogs and the navigation. */
export function AppRoot() {
  const theme = materialThemeColor()

  useEffect(hideSplash, [])

  return (
    <PaperProvider theme={theme}>
      <MvThemeProvider theme={theme}>
        <NavigationContainer
          ref={NavigationUtil.setTopLevelNavigator}
          onStateChange={reportScreen}
          documentTitle={{ enabled: false }}
        >
          <AppNavigator />
        </NavigationContainer>
        <BusyOverlay />
      </MvThemeProvider>
    </PaperProvider>
  )
}

/** Apart, so that showing it doesn't draw the navigators anew. */
function BusyOverlay() {
  const { spinning, label } = useAppSelector(({ spinner }) => spinner)
  const { colors } = useTheme()

  return (
    <SpinnerOverlay
      visible={spinning}
      textContent={label}
      textStyle={[typography().body1, { color: getHighEmphasis(colors.text) }]}
      spinnerKey="app"
    />
  )
}

function reportScreen(state: NavigationState | undefined) {
  const name = NavigationUtil.getCurrentRouteName(state)
  if (!name) return

  AnalyticListener.dispatchEvent({
    eventName: 'NATIVE_PAGE',
    data: { pageName: name, activityType: 'Navigation' },
  })
  googleAnalyticsTracker.trackScreenView(name)
}
