import { FastPlay } from '../../games/sections/FastPlay'
import { useAppSelector } from '../../store/hooks'

export const FastPlayJackpot = () => (
  <FastPlay
    fastPlayJackpotAmount={useAppSelector(({ homePage }) => homePage.fastPlayJackpotAmount)}
  />
)
