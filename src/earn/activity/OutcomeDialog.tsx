import { EarnPointsModal } from '../../ui/modals/EarnPointsModal'
import { ErrorModal } from '../../ui/modals/ErrorModal'
import type { Outcome } from './useOutcome'

type Props = { outcome?: Outcome }

/** Tells the player how many points an activity has earned, or what went wrong. */
export function OutcomeDialog({ outcome }: Props) {
  if (!outcome) return null
  const { earned, failed, onClose } = outcome
  return (
    <>
      {earned && <EarnPointsModal {...earned} isVisible onPress={onClose} />}
      {failed && <ErrorModal {...failed} isVisible onPress={onClose} />}
    </>
  )
}
