import { toCurrencyFormat } from '../../foundation/formats/numbers'

const amount = /^\$?(\d+|\d{1,3}(,\d{3})+)(\.\d+)?$/

/** Prizes may be written in words, as "$1,000 a week", or lack their amount. */
export function formatPrize(prize: number | string = '-') {
  if (typeof prize === 'number') return toCurrencyFormat(prize)
  const text = prize.trim()
  return amount.test(text) ? toCurrencyFormat(Number(text.replace(/[$,]/g, ''))) : text
}
