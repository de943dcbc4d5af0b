import { DrawGamesSection } from '../../games/sections/DrawGamesSection'
import { useAppSelector } from '../../store/hooks'

export const DrawGames = () => (
  <DrawGamesSection
    drawGames={useAppSelector(({ homePage }) => homePage.lastKnown.drawGames)}
    jackpotResults={useAppSelector(({ homePage }) => homePage.latestJackpotResults)}
    useNavigate
  />
)
