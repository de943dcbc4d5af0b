import { fetchGameListing } from '../../actions/games/gameListing'
import { useAppSelector } from '../../store/hooks'
import type { HomePageState } from '../../store/slices/homePage'
import { useLoading } from '../../ui/lists/useLoading'
import { useOnFocus } from '../../ui/useOnFocus'
import { useFeaturedEInstants } from '../eInstants/useVendorGames'

/** The lists of the games tab, which it shares with the home screen. */
export function useGameListing() {
  const homePage = useAppSelector((state) => state.homePage)
  const loading = useLoading((dispatch) => dispatch(fetchGameListing()))

  // Whoever loads the catalogue anew empties these lists as well, and one may not have come at all.
  useOnFocus(() => {
    const wasEmptied = loading.state === 'ready' && hasNoLists(homePage)
    if (loading.state === 'failed' || wasEmptied) loading.reload()
  })

  const { latestJackpotResults, fastPlayJackpotAmount, lastKnown } = homePage
  const { drawGames, scratchOffGames } = lastKnown
  const eGames = useFeaturedEInstants()
  const hasDrawGames = drawGames.length > 0 && latestJackpotResults.length > 0

  return {
    eGames,
    drawGames,
    latestJackpotResults,
    fastPlayJackpotAmount,
    scratchOffGames,
    loading,
    /** There is no game to show. */
    isEmpty: !eGames.length && !hasDrawGames && !scratchOffGames.length,
  }
}

const hasNoLists = ({ drawGames, scratchOffGames, eInstantGames }: HomePageState) =>
  !drawGames.length && !scratchOffGames.length && !eInstantGames.length
