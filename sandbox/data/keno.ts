const intervalMs = 60_000
const firstDrawingTime = Date.parse('2024-01-01T00:00:00Z')

/** Returns the number of the latest drawing. There is one every minute. */
export const getLatestDrawingNumber = (now = Date.now()) =>
  Math.floor((now - firstDrawingTime) / intervalMs)

/** Returns the result of a drawing, with the same numbers on every call. */
export function getKenoDrawing(number: number, now = Date.now()) {
  const isDrawn = number <= getLatestDrawingNumber(now)

  return {
    jackpotResult: {
      externalId: number,
      jackpotStatus: isDrawn ? 'PAYABLE' : 'OPEN',
      drawDate: new Date(firstDrawingTime + number * intervalMs).toISOString(),
      multiplier: (number % 5) + 1,
    },
    resultData: isDrawn
      ? [
          ...pickNumbers(number, 20).map((data, order) => ({ order, type: 'REGULAR', data })),
          ...pickNumbers(1, 4).map((data, order) => ({ order, type: 'HOT', data })),
          ...pickNumbers(2, 4).map((data, order) => ({ order, type: 'COLD', data })),
        ]
      : [],
  }
}

/** Picks different numbers from 1 to 80, which look random but are always the same for a seed. */
function pickNumbers(seed: number, count: number): string[] {
  const sortKeyOf = (ball: number) => (Math.sin(seed * 7.13 + ball * ball) * 10_000) % 1
  const balls = Array.from({ length: 80 }, (_, index) => index + 1)
  return balls
    .sort((a, b) => sortKeyOf(a) - sortKeyOf(b))
    .slice(0, count)
    .map(String)
}

/** Returns a ticket's prize. At least half its numbers must match, and each match doubles it. */
export function getKenoPayout(number: number, spots: string[], ticketCost: number) {
  const { jackpotResult, resultData } = getKenoDrawing(number)
  const drawn = resultData.filter(({ type }) => type === 'REGULAR').map(({ data }) => data)
  const matches = spots.filter((spot) => drawn.includes(spot)).length
  const isWinner = matches > 0 && matches >= spots.length / 2
  return isWinner ? ticketCost * 2 ** matches * jackpotResult.multiplier : 0
}
