export type GamePrize = {
  prize: number | string
  totalPrizes: number
  remainingPrizes: number
}

/** A page of unclaimed prizes. Unlike in other pages, the page number is in `pageable`. */
export type UnclaimedPrizes = {
  content: GamePrize[]
  first: boolean
  last: boolean
  totalElements: number
  totalPages: number
  pageable: { pageNumber: number }
}
