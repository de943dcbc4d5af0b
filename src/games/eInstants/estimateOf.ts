/** The whole dollars of a jackpot: "$125,000" for "125000.75". */
export function estimateOf(balance: string) {
  const [dollars] = balance.split('.')
  return `$${dollars?.replace(/\B(?=(\d{3})+$)/g, ',')}`
}
