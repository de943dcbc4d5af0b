import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { pageHeaders } from '../../core/site/trustedPages'
import type { ScreenProps } from '../../foundation/navigation/ScreenProps'
import { leave } from '../leave'
import { openOtherApp } from './openOtherApp'
import { PageFrame } from './PageFrame'
import { WebViewComponent } from './WebViewComponent'

type Params = {
  url?: string
  /** JSON text of further request headers, for pages of the lottery's site. */
  headers?: string
  showNavigation?: boolean
  userAgent?: string
  originWhitelist?: string
  externalRegex?: string
  isHtml?: boolean
}

/** Any page, as an advertisement, a game or an activity names it. */
export function WebViewScreen({ navigation, route }: ScreenProps<Params>) {
  const {
    url,
    headers = '{}',
    showNavigation,
    userAgent,
    originWhitelist = '*',
    externalRegex,
    isHtml,
  } = route.params ?? {}
  const isFocused = useIsFocused()

  useEffect(() => {
    if (!url) leave(navigation)
  }, [url, navigation])

  // Each visit finds the page anew, and no video plays on behind other screens.
  if (!url || !isFocused) return null
  return (
    <PageFrame showNavigation={showNavigation}>
      <WebViewComponent
        source={{ uri: url, headers: pageHeaders(url, headers) }}
        userAgent={userAgent}
        originWhitelist={[originWhitelist]}
        externalRegex={externalRegex}
        isHtml={isHtml}
        showNav={showNavigation}
        onShouldStartLoadWithRequest={(request) => !openOtherApp(request.url)}
      />
    </PageFrame>
  )
}
