import { useEffect, useEffectEvent } from 'react'
import type { Game } from '../../core/models/games/Game'
import { constants } from '../../foundation/config/constants'
import { useFeature } from '../../foundation/config/useFeature'
import { NavigationUtil } from '../../foundation/navigation/NavigationUtil'
import type { ScreenProps } from '../../foundation/navigation/ScreenProps'
import { inFront, openGame } from '../openGame'
import { trackGame } from '../trackGame'

export type GamePageParams = {
  gameId?: number | string
  /** The games that this page showed before, the last one last. */
  prevGameIds?: readonly (number | string)[]
  /** Where the way back leads once they are gone through. */
  isBackToHome?: boolean
  useBackRoute?: boolean
  /** What the header's back button does. */
  onBackBtnPress?: () => void
}

/** From game to related game within one page, and back. */
export function useWayThroughGames({ route, navigation }: ScreenProps<GamePageParams>) {
  const { gameId, prevGameIds = [], isBackToHome, onBackBtnPress } = route.params ?? {}
  const leavesAtOnce = useFeature('DRAVONIA_V1')

  const handleBackPress = () => {
    if (leavesAtOnce) navigation.goBack()
    else if (!prevGameIds.length) NavigationUtil.handleBackPress(isBackToHome, navigation)
    else {
      navigation.setParams({ gameId: prevGameIds.at(-1), prevGameIds: prevGameIds.slice(0, -1) })
    }
    return true
  }

  const pressBack = useEffectEvent(handleBackPress)
  const hasWayBack = !!onBackBtnPress
  useEffect(() => {
    // A link to another game that comes while the page is open replaces all parameters.
    if (!hasWayBack) navigation.setParams({ onBackBtnPress: () => pressBack() })
  }, [navigation, hasWayBack])

  const selectGame = (game: Game) => {
    trackGame(selected, game.id)
    openGame(game, inFront(navigation), (next) => {
      if (constants.SHOW_GAME_TITLE) navigation.setOptions({ title: game.name })
      navigation.setParams({ ...next, prevGameIds: [...prevGameIds, gameId ?? ''] })
    })
  }

  return { handleBackPress, selectGame }
}

const selected = {
  source: 'S_GameDetails',
  componentName: 'RelatedGamesView',
  action: 'SelectGame',
}
