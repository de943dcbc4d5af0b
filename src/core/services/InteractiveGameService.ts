import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'
import { TokenHistory, type TokenRecord } from '../models/history/TokenHistory'
import { pageAsSent, type PageBody } from './page'

const put = <Body = unknown>(path: string, body: unknown) =>
  API.put<Body>({ url: `interactive/api/game/${path}`, body })

/** Fields as records or as their JSON text. */
export type PlayForFunGame = { face?: unknown; gameConfig?: unknown }

/** The games that reveal a ticket's prize. */
export const InteractiveGameService = {
  startGame: (digitalRevealToken: string) => put('start', { digitalRevealToken }),

  endGame: (digitalRevealToken: string) => put('end', { digitalRevealToken }),

  skipGame: (digitalRevealToken: string) => put('skip', { digitalRevealToken }),

  async getPlayableTokens(size = 20, page = 0) {
    const body = await API.get<PageBody<TokenRecord>>({
      url: 'interactive/api/game/playable',
      query: { size, page },
    })
    return { data: TokenHistory.toJsonList(body.content), page: pageAsSent(body) }
  },

  generatePlayForFunToken: (gameKey: string, body: unknown) =>
    put<PlayForFunGame | undefined>(`play-for-fun/${encodeValue(gameKey)}`, body),
}
