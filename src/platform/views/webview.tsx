import { useImperativeHandle, useRef, type Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { WebView as NativeWebView } from 'react-native-webview'
import { deviceInfo } from '../device/deviceInfo'
import { staysInside } from './staysInside'

export { webViewUserAgent as defaultUserAgent } from '../http/webViewUserAgent'

export type PageRequest = {
  url: string
  /** "click" for a link, "formsubmit", "backforward", "reload", "other". Android knows only the last. */
  navigationType: string
}

export type NavigationState = PageRequest & {
  title?: string
  canGoBack: boolean
  canGoForward: boolean
  loading: boolean
}

export type WebViewProps = {
  /** An address, a page packaged with the app ("Web.bundle/..."), or the text of a page. */
  source: { uri: string; headers?: Record<string, string> } | { html: string }
  userAgent?: string
  /** Runs in every page once its content is there. */
  injectedJavaScript?: string
  /** Origins that pages may lead to, "*" standing for any text; others open in the browser. */
  originWhitelist?: readonly string[]
  /** The origin of `url` is the sender's, whatever the page itself says. */
  onMessage?: (message: { data: string; url: string }) => void
  onNavigationStateChange?: (state: NavigationState) => void
  /** Asked wherever a page leads to, but not for the source, which the app chose. */
  onShouldStartLoadWithRequest?: (request: PageRequest) => boolean
  onLoadStart?: () => void
  /** Comes after a failure, too. */
  onLoadEnd?: () => void
  /** The page can't be reached, or its server fails. */
  onError?: (failure: { description: string }) => void
  cacheEnabled?: boolean
  incognito?: boolean
  mediaPlaybackRequiresUserAction?: boolean
  geolocationEnabled?: boolean
  /** Whether telephone numbers, dates and the like become links. */
  dataDetectorTypes?: 'all' | 'none'
  style?: StyleProp<ViewStyle>
}

export type WebViewRef = {
  goBack: () => void
  goForward: () => void
  reload: () => void
  stopLoading: () => void
  injectJavaScript: (script: string) => void
  /** Raises a `message` event in the page; with an origin, only in one that comes from there. */
  postMessage: (text: string, origin?: string) => void
}

const isIos = () => deviceInfo.os === 'ios'

/** A web page inside the app. */
export function WebView({
  ref,
  originWhitelist = ['*'],
  onMessage,
  onShouldStartLoadWithRequest,
  onError,
  onLoadStart,
  onLoadEnd,
  ...props
}: WebViewProps & { ref?: Ref<WebViewRef> }) {
  const native = useRef<NativeWebView<object>>(null)
  const openedSource = useRef<string>(undefined)
  const isPackaged = 'uri' in props.source && !/^[a-z][a-z\d+.-]*:/i.test(props.source.uri)

  useImperativeHandle(ref, () => ({
    goBack: () => native.current?.goBack(),
    goForward: () => native.current?.goForward(),
    reload: () => native.current?.reload(),
    stopLoading() {
      native.current?.stopLoading()
      // iOS doesn't tell the end of a load that was stopped.
      onLoadEnd?.()
    },
    injectJavaScript: (script) => native.current?.injectJavaScript(script),
    postMessage(text, origin) {
      if (origin === undefined) native.current?.postMessage(text)
      else native.current?.injectJavaScript(scriptFor(text, origin))
    },
  }))

  const mayLoad = ({ isTopFrame, ...request }: PageRequest & { isTopFrame: boolean }) => {
    if (!isTopFrame) return true

    // iOS alone asks for the source as well.
    const source = JSON.stringify(props.source)
    if (isIos() && openedSource.current !== source) {
      openedSource.current = source
      return true
    }
    return (
      staysInside(request.url, originWhitelist) && (onShouldStartLoadWithRequest?.(request) ?? true)
    )
  }

  return (
    <NativeWebView<object>
      {...props}
      ref={native}
      originWhitelist={['*']}
      sharedCookiesEnabled
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      allowFileAccess={isPackaged}
      allowFileAccessFromFileURLs={isPackaged}
      allowUniversalAccessFromFileURLs={isPackaged}
      onMessage={({ nativeEvent: { data, url } }) => onMessage?.({ data, url })}
      onShouldStartLoadWithRequest={mayLoad}
      // Without this handler, links that ask for a window of their own are dead on Android.
      onOpenWindow={({ nativeEvent: { targetUrl } }) => {
        // An advertisement in the page may ask, too: its script must not run there.
        if (/^\s*javascript:/i.test(targetUrl)) return
        native.current?.injectJavaScript(`location.href = ${JSON.stringify(targetUrl)}`)
      }}
      onLoadStart={() => onLoadStart?.()}
      onLoadEnd={() => onLoadEnd?.()}
      onError={({ nativeEvent: { description } }) => onError?.({ description })}
      onHttpError={({ nativeEvent: { statusCode } }) => {
        if (statusCode >= 500) onError?.({ description: `Status ${statusCode}` })
      }}
      renderError={() => <></>}
    />
  )
}

/** Hands a text to the page as the native call does, after a look at where the page comes from. */
const scriptFor = (text: string, origin: string) =>
  `if (location.origin === ${JSON.stringify(origin)}) ${isIos() ? 'window' : 'document'}` +
  `.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} })); true`
