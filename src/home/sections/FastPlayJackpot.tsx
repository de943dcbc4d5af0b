import { FastPlay } from '../../games/sections/FastPlay'
import { useAppSelector } from '../../store/hooks'

/** The jackpot of the fast-play games. */
export const FastPlayJackpot = () => (
  <FastPlay
    fastPlayJackpotAmount={useAppSelector(({ homePage }) => homePage.fastPlayJackpotAmount)}
  />
)
