import type { Game } from '../../core/models/games/Game'
import { constants } from '../../foundation/config/constants'
import { toJackpotFormat } from '../../foundation/formats/numbers'
import { translate } from '../../foundation/strings/i18n'
import type { GameCardData } from './ListGameCard'
import type { LottoGameData } from './LottoGameCard'

export type GameListLook = {
  /** Draw games show what kind of prize it is; the one called Trevin shows no prize. */
  hasTwoLinePrizes?: boolean
  isScratchOff?: boolean
  /** The second layout of scratch-offs. */
  isScratchOffV2?: boolean
  isPrintNPlayGames?: boolean
  /** Stands before the top prize; without it, what kind of prize it is. */
  topPrizeLabel?: string
  /** The type of the game in view, which decides on the lines of all games related to it. */
  gameTypeInView?: number | string
  /** The type of the game whose related games are listed. */
  relatedGamesGameTypeId?: number | string
}

/** What the card of a game says. */
export function describeGame(game: Game, look: GameListLook = {}): GameCardData {
  const { LOTTO_GAME_TYPE, PRINTNPLAY_GAME_TYPE } = constants
  const { isScratchOffV2, gameTypeInView } = look
  const isStrip = gameTypeInView !== undefined
  const type = String(gameTypeInView ?? game.gameTypeId)
  const isLotto = look.hasTwoLinePrizes && type === LOTTO_GAME_TYPE
  const isPrintNPlay = type === PRINTNPLAY_GAME_TYPE
  const isRelatedToPrintNPlay = String(look.relatedGamesGameTypeId) === PRINTNPLAY_GAME_TYPE

  const { topPrizeTypeValue, topPrizeValue } =
    isLotto && isTrevin(game)
      ? { topPrizeTypeValue: '', topPrizeValue: '' }
      : isLotto || isPrintNPlay
        ? jackpotOf(game)
        : {}

  const readTopPrize = () => {
    if (isLotto && isStrip) return `${topPrizeTypeValue}${topPrizeValue}`
    if (isScratchOffV2) return game.getTopPrize()
    if (isRelatedToPrintNPlay) return undefined
    const label = look.topPrizeLabel ?? translate(`game.topPrizeType.${game.topPrizeType}`, '')
    return `${label}${isStrip ? ' ' : ''}${game.getTopPrize()}`
  }

  return {
    image: game.ticketFullImage,
    title: game.name,
    topPrize: readTopPrize(),
    topPrizeTypeValue,
    topPrizeValue,
    retailPrice: game.retailPrice,
    isActive: game.isActive,
    isScratchOff: look.isScratchOff,
    isScratchOffV2,
    isHomeLottoGames: isLotto,
    isPrintNPlayGames: look.isPrintNPlayGames || (isStrip && isPrintNPlay),
    isRelatedGamesGameTypeId: isRelatedToPrintNPlay,
  }
}

/** What the card of a draw game says that shows its drawings. */
export const describeLottoGame = (game: Game, look: GameListLook = {}): LottoGameData => ({
  image: game.ticketFullImageMobile,
  topPrizeType: look.hasTwoLinePrizes && isTrevin(game) ? undefined : nextEstimated(game),
  retailPrice: game.retailPrice,
  isActive: game.isActive,
  gameId: game.gameId,
  resultData: game.resultData,
  nextJackpotResult: game.nextJackpotResult,
  jackpotResults: game.jackpotResults,
  latestJackpotResult: game.latestJackpotResult,
})

const isTrevin = ({ name }: Partial<Game>) => name?.toLowerCase() === 'trevin'

const nextEstimated = ({ topPrizeType }: Game) =>
  translate(`gameDetails.nextEstimated.${topPrizeType}`, '')

/** The two lines of a prize that grows. */
export const jackpotOf = (game: Game) => ({
  topPrizeTypeValue: nextEstimated(game),
  topPrizeValue: game.topPrize ? toJackpotFormat(game.topPrize) : '',
})
