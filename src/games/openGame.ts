import type { Game } from '../core/models/games/Game'
import { headersOfBuild } from '../core/site/siteHeaders'

const drawGame = 2
const quickDrawGame = 7

type Navigator = { navigate: (route: string, params?: object) => void }

type Options = {
  /** Whether a game with a page of its own on the web opens that one. */
  onWeb?: boolean
}

/** Opens the page of a pressed game; the list says how to open one that is of no special kind. */
export function openGame(
  game: Pick<Game, 'id' | 'name' | 'gameTypeId' | 'externalLink'>,
  navigation: Navigator,
  openOther: (params: { gameId: number }) => void,
  { onWeb = true }: Options = {},
) {
  const params = { gameId: game.id }
  if (onWeb && game.externalLink) {
    navigation.navigate('WebviewGameDetailsScreen', {
      url: game.externalLink,
      title: game.name,
      headerMode: 'screen',
      headers: headersOfBuild(),
      showNavigation: true,
    })
  } else if (game.gameTypeId === drawGame) {
    navigation.navigate('DrawGameDetailsScreen', params)
  } else if (game.gameTypeId === quickDrawGame) {
    navigation.navigate('QuickDrawGameDetailsScreen', params)
  } else {
    openOther(params)
  }
}

/**
 * Opens pages in front of all others. A page that is open already would be gone back to, and the games
 * that led here be lost. Of two quick presses the second opens nothing.
 */
export const inFront = (navigation: {
  push: (route: string, params?: object) => void
  isFocused: () => boolean
}): Navigator => ({
  navigate: (route, params) => {
    if (navigation.isFocused()) navigation.push(route, params)
  },
})
