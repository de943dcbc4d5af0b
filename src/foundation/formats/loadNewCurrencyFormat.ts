import { setNumberLocale } from './formatNumber'

/** Writes all numbers from now on as the lottery's players know them: "$1.5 Million". */
export function loadNewCurrencyFormat() {
  setNumberLocale({
    thousands: ',',
    decimal: '.',
    currency: '$',
    abbreviations: ['k', 'Million', 'Billion', 'Trillion'],
    ordinal: (value) => {
      const isTeen = Math.trunc((value % 100) / 10) === 1
      return (!isTeen && ['', 'st', 'nd', 'rd'][value % 10]) || 'th'
    },
  })
}
