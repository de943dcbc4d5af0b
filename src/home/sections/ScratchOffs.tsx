import { ScratchOffSection } from '../../games/sections/ScratchOffSection'
import { useAppSelector } from '../../store/hooks'

/** Scratch-offs, whose pages lead back here. */
export const ScratchOffs = () => (
  <ScratchOffSection
    games={useAppSelector(({ homePage }) => homePage.lastKnown.scratchOffGames)}
    isBackToHome
  />
)
