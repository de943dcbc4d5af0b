import { NavigationContainer, type NavigationState } from '@react-navigation/native'
import { useEffect, type ComponentProps } from 'react'
import { PaperProvider } from 'react-native-paper'
import { AnalyticListener } from '../foundation/AnalyticListener'
import { googleAnalyticsTracker } from '../foundation/googleAnalyticsTracker'
import { NavigationUtil } from '../foundation/navigation/NavigationUtil'
import { AppNavigator } from '../navigation/AppNavigator'
import { hideSplash } from '../platform/splash'
import { materialThemeColor } from '../ui/theme/InternalTheme'
import { MvThemeProvider } from '../ui/theme/useTheme'

/** What every screen lives in: the theme, the app-wide dialogs and the navigation. */
export function AppRoot() {
  const theme = materialThemeColor()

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
