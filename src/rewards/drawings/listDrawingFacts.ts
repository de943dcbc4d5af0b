import type { Draw } from '../../core/models/promotions/Draw'
import { formatDrawDate } from '../../foundation/dates/formatDrawDate'
import { formatNumber } from '../../foundation/formats/formatNumber'
import { i18n } from '../../foundation/strings/i18n'
import { formatOrUnavailable } from '../formatOrUnavailable'

/** Returns the rows for a drawing's page. Guests don't see a balance, and some builds hide it. */
export function listDrawingFacts(
  { start, end, draw }: Draw,
  showsBalance: boolean,
  balance?: number,
) {
  const facts = [
    { label: i18n.t('drawDetails.entryStarts'), value: formatEntryDate(start) },
    { label: i18n.t('drawDetails.entryEnds'), value: formatEntryDate(end) },
    {
      label: i18n.t('drawDetails.drawDate'),
      value: formatDrawDate(draw, 'drawDrawDateFormat', defaultDateFormat),
    },
  ]
  if (!showsBalance) return facts
  const value = formatOrUnavailable(balance, (points) => formatNumber(points, '0,0[.]0'))
  return [...facts, { label: i18n.t('drawDetails.pointsBalance'), value }]
}

const defaultDateFormat = 'MMMM DD, YYYY hh:mm A'

const formatEntryDate = (date?: string) =>
  formatDrawDate(date, 'drawStartEndDateFormat', defaultDateFormat, 'N/A')
