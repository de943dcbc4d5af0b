import { resetSelectedReward, setSelectedReward } from '../../actions/rewards/rewards'
import { useAppSelector } from '../../store/hooks'
import { useSelected } from '../../ui/useSelected'

/** The reward that a page is about, once it is there. */
export const useRewardOfPage = (rewardId: number | string = '', loadAgain?: () => void) =>
  useSelected('reward', String(rewardId), {
    selected: useAppSelector(({ loyalty }) => loyalty.selectedReward),
    readId: ({ loyalty }) => loyalty.soughtReward,
    select: setSelectedReward,
    deselect: resetSelectedReward,
    // The player's entries in the reward's drawing are gone.
    onSelectedAgain: loadAgain,
  })
