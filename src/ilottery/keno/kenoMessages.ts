import { constants } from '../../foundation/config/constants'
import type { KenoState } from '../../store/slices/keno'

// What the keno page is told, as the slice holds it.

/** What the back end has to say to the player. */
export const errorTextOf = ({ errorMessage }: KenoState) =>
  errorMessage?.additionalInformation?.keno ?? null

/** The drawing to show. Its numbers are told once they may be known. */
export function configurationOf({ jackpotResult, gameNumbers, latestDraw }: KenoState) {
  const isDrawn = jackpotResult?.jackpotStatus === 'PAYABLE'
  return {
    latestDrawNumber: latestDraw?.jackpotResult?.externalId ?? null,
    latestDrawStatus: latestDraw?.jackpotResult?.jackpotStatus ?? 'PAYABLE',
    drawNumber: jackpotResult ? jackpotResult.externalId : null,
    gameNumbers: isDrawn ? gameNumbers : [],
    jackpotStatus: isDrawn ? 'PAYABLE' : 'OPEN',
    multiplier: jackpotResult?.multiplier,
    autoPlayDefault: constants.KENO_AUTOPLAY,
    autoPlayDelay: constants.KENO_AUTOPLAY_DELAY,
    assetsBaseUrl: constants.KENO_ASSETS_BASE_URL,
    drawDate: jackpotResult?.drawDate,
  }
}

export const nextDrawInfoOf = (state: KenoState) => ({
  nextDrawNumber: state.nextDraw?.jackpotResult?.externalId ?? null,
  nextDrawStatus: state.nextDraw?.jackpotResult?.jackpotStatus ?? null,
  errorMsg: errorTextOf(state),
})
