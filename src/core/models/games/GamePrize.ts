export type GamePrize = {
  prize: number | string
  totalPrizes: number
  remainingPrizes: number
}

/** A page of prizes that nobody has claimed yet, in a form of its own. */
export type UnclaimedPrizes = {
  content: GamePrize[]
  first: boolean
  last: boolean
  totalElements: number
  totalPages: number
  pageable: { pageNumber: number }
}
