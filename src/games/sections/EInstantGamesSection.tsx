import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { memo } from 'react'
import type { PlayableEInstant } from '../../core/models/games/EInstantGame'
import { constants } from '../../foundation/config/constants'
import { i18n } from '../../foundation/strings/i18n'
import { EachApart } from '../../ui/Apart'
import { describeEInstant } from '../eInstants/describeEInstant'
import { EInstantGameListItem } from '../eInstants/EInstantGameListItem'
import { GamesSection } from './GamesSection'
import { useSectionSizes } from './useSectionSizes'

type Props = {
  eGames?: readonly PlayableEInstant[]
  /** Tells which games the player has free plays of. */
  showFreePlay?: boolean
}

/** The first of the digital instant games. */
export const EInstantGamesSection = memo(function EInstantGamesSection({
  eGames = [],
  showFreePlay,
}: Props) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const { imageWidth } = useSectionSizes()
  if (!eGames.length) return null

  return (
    <GamesSection
      title={i18n.t('home.eInstantGames')}
      // The height of a tile with a jackpot, which may be known later than the game.
      minHeight={0.66 * imageWidth + 122}
      onViewAll={() => navigation.navigate('EInstantsScreen')}
    >
      <EachApart
        items={eGames.slice(0, constants.HOME_FEATURED_EINSTANTGAMES)}
        keyOf={({ id }, place) => `${id}_${place}`}
      >
        {(game) => (
          <EInstantGameListItem
            accessibilityLabel={game.gameName}
            data={{ ...describeEInstant(game), showFreePlay }}
            onPress={() => navigation.navigate('EInstantsDetailScreen', { gameId: game.gameId })}
          />
        )}
      </EachApart>
    </GamesSection>
  )
})
