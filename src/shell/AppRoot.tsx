import { NavigationContainer, type NavigationState } from '@react-navigation/native'
import { useEffect, type ComponentProps } from 'react'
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
import { MvThemeProvider } from '../ui/theme/useTheme'
import { typography } from '../ui/typography'

/** What every screen lives in: the theme, the app-wide dialogs and the navigation. */
export function AppRoot() {
  const theme = materialThemeColor()
  const { spinning, label } = useAppSelector(({ spinner }) => spinner)

  useEffect(hideSplash, [])

  return (
    <PaperProvider theme={theme as ComponentProps<typeof PaperProvider>['theme']}>
      <MvThemeProvider theme={theme}>
        <NavigationContainer
          ref={NavigationUtil.setTopLevelNavigator}
          onStateChange={reportScreen}
          documentTitle={{ enabled: false }}
        >
          <AppNavigator />
        </NavigationContainer>
        <SpinnerOverlay
          visible={spinning}
          textContent={label}
          textStyle={[typography().body1, { color: getHighEmphasis(theme.colors.text) }]}
          spinnerKey="app"
        />
      </MvThemeProvider>
    </PaperProvider>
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
