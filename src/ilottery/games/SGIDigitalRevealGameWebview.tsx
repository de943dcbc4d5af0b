import { WebViewComponentDefaultPost } from '../webViews/WebViewComponentDefaultPost'

type GameEvent =
  | 'onGameReadyHandler'
  | 'onGameStartHandler'
  | 'onGameEndHandler'
  | 'onGameExitHandler'

type Props = { gameUrl: string; gameEvents: Partial<Record<GameEvent, (data?: unknown) => void>> }

/** What this vendor's pages post, and which event it is. */
const events = new Map<unknown, GameEvent>([
  ['start', 'onGameStartHandler'],
  ['end', 'onGameEndHandler'],
  ['enterTicket', 'onGameExitHandler'],
])

/** A digital-reveal game of the vendor SGI, whose pages have a language of their own. */
export const SGIDigitalRevealGameWebview = ({ gameUrl, gameEvents }: Props) => (
  <WebViewComponentDefaultPost
    source={{ uri: gameUrl }}
    onLoadStart={() => gameEvents.onGameReadyHandler?.()}
    onMessage={({ data: text }) => {
      const message = JSON.parse(text) as { type?: unknown; data?: unknown } | null
      const event = events.get(message?.type)
      if (event) gameEvents[event]?.(message?.data)
    }}
  />
)
