/** The whole dollars of a jackpot: "$125,000" for "125000.75". */
export function estimateOf(balance: string | null | undefined) {
  const [dollars] = (balance || '0').split('.')
  return `$${dollars?.replace(/\B(?=(\d{3})+$)/g, ',')}`
}
