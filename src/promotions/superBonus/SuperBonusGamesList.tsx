import type { Game } from '../../core/models/games/Game'
import type { SuperBonusProgress } from '../../core/services/SuperBonusService'
import { describeGame } from '../../games/cards/describeGame'
import { GameListItem } from '../../games/cards/GameListItem'
import { SideScroll } from '../../ui/lists/SideScroll'
import { getMediumEmphasis } from '../../ui/theme/emphasis'
import { useTheme } from '../../ui/theme/useTheme'
import { spacingVariables } from '../../ui/theme/variables'
import { useCustomeDimensions } from '../../ui/useCustomeDimensions'

type Props = {
  games: readonly Game[]
  /** How often the player has entered each of the games. */
  superBonusGames?: SuperBonusProgress['games']
  onGameSelected: (game: Game) => void
}

/** The family of games, those first that the player has entered most. */
export function SuperBonusGamesList({ games, superBonusGames, onGameSelected }: Props) {
  const { colors } = useTheme()
  const { width } = useCustomeDimensions()
  const cellWidth = width / 2 - spacingVariables.hs2
  const edge = getMediumEmphasis(colors.black)
  const containerStyle = {
    borderLeftWidth: 3,
    borderBottomWidth: 3,
    borderLeftColor: edge,
    borderBottomColor: edge,
  }

  return (
    <SideScroll>
      {sortByEntries(games, superBonusGames).map(({ game, entries }, place) => (
        <GameListItem
          key={place}
          data={{
            ...describeGame(game, { topPrizeLabel: '' }),
            imageWidth: cellWidth - 2 * spacingVariables.hs1,
          }}
          superBonusBadge={entries > 0 ? { text: entries, containerStyle } : undefined}
          style={{ width: cellWidth }}
          onPress={() => onGameSelected(game)}
        />
      ))}
    </SideScroll>
  )
}

/** Games with as many entries keep their order. */
export const sortByEntries = (games: readonly Game[], counts: SuperBonusProgress['games'] = []) =>
  games
    .map((game) => {
      const count = counts.find(({ gameId }) => gameId === String(game.id))
      return { game, entries: count?.currentEntries ?? 0 }
    })
    .sort((one, other) => other.entries - one.entries)
