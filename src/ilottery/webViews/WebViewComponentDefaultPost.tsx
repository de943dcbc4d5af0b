import type { Ref } from 'react'
import {
  WebViewComponent,
  type WebViewComponentProps,
  type WebViewComponentRef,
} from './WebViewComponent'

const prelude = `window.postMessage = (data) =>
  window.ReactNativeWebView.postMessage(JSON.stringify(data)); true;
`

/** Shows pages that post plain records to their own window: the app gets them as JSON texts. */
export const WebViewComponentDefaultPost = ({
  injectedJavaScript = '',
  ...props
}: WebViewComponentProps & { ref?: Ref<WebViewComponentRef> }) => (
  <WebViewComponent {...props} injectedJavaScript={`${prelude}${injectedJavaScript}`} />
)
