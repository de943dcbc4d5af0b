import type { Ref } from 'react'
import {
  WebViewComponent,
  type WebViewComponentProps,
  type WebViewComponentRef,
} from './WebViewComponent'

const prelude = `window.postMessage = (data) =>
  window.ReactNativeWebView.postMessage(JSON.stringify(data)); true;
`

/** Shows pages that post plain objects to their own window. The app gets these as JSON. */
export const WebViewComponentDefaultPost = ({
  injectedJavaScript = '',
  ...props
}: WebViewComponentProps & { ref?: Ref<WebViewComponentRef> }) => (
  <WebViewComponent {...props} injectedJavaScript={`${prelude}${injectedJavaScript}`} />
)
