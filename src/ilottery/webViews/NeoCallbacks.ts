import type { PageRequest } from '../../platform/views/webview'
import type { OpenPageRequest } from '../pages/GetOpenPageObject'
import type { NeoSessionStatus } from './NeoSessionStatus'

type Notice = () => void

/** What the vendor's page tells in one word. */
export const notices = [
  'registrationSucceeded',
  'onLogoutSuccess',
  'onRegistrationError',
  'registrationAborted',
  'onConnectionError',
  'onErrorLoadWidgets',
  'loginAborted',
] as const

/** What the vendor's page tells whoever shows it. */
export type NeoCallbacks = Partial<Record<(typeof notices)[number], Notice>> & {
  fwLoaded: Notice
  /** Nothing means that the page has no session. */
  onSessionStatusUpdate: (session: NeoSessionStatus | null) => void
  onShoppingCartStatus?: (cart: { NumberOfItems?: number; IsError?: boolean }) => void
  onWidgetLoad?: Notice
  /** Comes some time after the widget has closed; true when the page has told of a sign-in. */
  onWidgetClose?: (hasSession: boolean) => void
  /** Comes at once, and also when there was no widget. */
  onWidgetCloseAlways?: Notice
  onLoginError?: (failure: { errorCode?: string } | null) => void
  openPage?: (request: OpenPageRequest) => void
  onHostLogin?: (reason: { actionType?: unknown } | null) => void
  onShouldStartLoadWithRequest?: (request: PageRequest & { isTopFrame: true }) => void
}
