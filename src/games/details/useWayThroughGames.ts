import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react'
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
  /** Whether the way back ends at the home screen once those games are gone through. */
  isBackToHome?: boolean
  useBackRoute?: boolean
  /** What the header's back button does. */
  onBackBtnPress?: () => void
}

/** Leads from game to related game within one page, and back. The header names the one in view. */
export function useWayThroughGames(
  { route, navigation }: ScreenProps<GamePageParams>,
  nameInView?: string,
) {
  const { gameId, prevGameIds = [], isBackToHome, onBackBtnPress } = route.params ?? {}
  const leavesAtOnce = useFeature('DRAVONIA_V1')

  // What the player has pressed has a name before it has come.
  const [selected, setSelected] = useState<Game>()
  const title = nameInView ?? (selected?.id === gameId ? selected?.name : undefined)
  useLayoutEffect(() => {
    if (!title || !constants.SHOW_GAME_TITLE) return
    navigation.setOptions({ title })
    // A link leads on to a game whose name is still to come.
    return () => navigation.setOptions({ title: '' })
  }, [title, navigation])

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
    trackGame(relatedSelected, game.id)
    openGame(game, inFront(navigation), (next) => {
      setSelected(game)
      navigation.setParams({ ...next, prevGameIds: [...prevGameIds, gameId ?? ''] })
    })
  }

  return { handleBackPress, selectGame }
}

const relatedSelected = {
  source: 'S_GameDetails',
  componentName: 'RelatedGamesView',
  action: 'SelectGame',
}
