import type { Draw } from '../../core/models/promotions/Draw'
import type { DrawPrize } from '../../core/models/promotions/DrawPrize'
import { i18n } from '../../foundation/strings/i18n'
import { withApostrophes } from '../../ui/texts/withApostrophes'
import { isAhead, isPast } from './drawingPeriod'

/** A jackpot that grows is only told once the drawing takes no more entries. */
export function describePrize(
  prize: Pick<DrawPrize, 'summary'>,
  growsWithEntries: boolean,
  draw?: Pick<Draw, 'start' | 'end'> | null,
) {
  const summary = withApostrophes(prize.summary)
  if (!growsWithEntries) return summary
  if (isPast(draw?.end)) return `${i18n.t('drawDetails.jackpotFinal')} ${summary}`
  if (isAhead(draw?.start)) return i18n.t('drawDetails.jackpotNotStarted')
  return i18n.t('drawDetails.jackpotEntry')
}
