import type { Ref } from 'react'
import {
  WebViewComponent,
  type WebViewComponentProps,
  type WebViewComponentRef,
} from '../webViews/WebViewComponent'

type Props = Omit<WebViewComponentProps, 'source'> & {
  ref?: Ref<WebViewComponentRef>
  gameUrl: string
}

/** The page of a small game. It calls the functions of `mvma`, and hears `tellGame`. */
export const GameWebView = ({ gameUrl, mvma, ...props }: Props) => (
  <WebViewComponent {...props} source={{ uri: gameUrl }} mvma={{ ...withoutEffect, ...mvma }} />
)

/** What games also tell. */
const withoutEffect = {
  onGameErrorHandler() {},
  onGamePauseHandler() {},
  onGameResumeHandler() {},
  onGameResultHandler() {},
}

/** Hands the game a message. Fields without a value don't get there. */
export function tellGame(game: WebViewComponentRef | null, name: string, data: unknown) {
  game?.webview?.postMessage(JSON.stringify({ type: 'mvGameParent', name, data }))
}
