import { useState, type ComponentProps } from 'react'
import type { EarnPointsModal } from '../../ui/modals/EarnPointsModal'
import type { ErrorModal } from '../../ui/modals/ErrorModal'

type Earned = Omit<ComponentProps<typeof EarnPointsModal>, 'isVisible' | 'onPress'>
type Failed = Omit<ComponentProps<typeof ErrorModal>, 'isVisible' | 'onPress'>

export type Outcome = { earned?: Earned; failed?: Failed; onClose: () => void }

/** What a page has to tell the player. Each telling ends once the player has read it. */
export function useOutcome() {
  const [outcome, setOutcome] = useState<Outcome>()

  const tell = (words: Omit<Outcome, 'onClose'>) =>
    new Promise<void>((resolve) => {
      const onClose = () => {
        setOutcome(undefined)
        resolve()
      }
      setOutcome({ ...words, onClose })
    })

  /** Takes the reason, or its key. */
  const tellFailure = (reason?: string, more?: Failed) =>
    tell({ failed: { title: 'Something went wrong', reason, ...more } })

  return {
    outcome,
    tellPoints: (pointEarned: number, more?: Earned) =>
      tell({ earned: { title: 'earnModal.title', pointEarned, ...more } }),
    tellFailure,
    /** The back end knows the player no more: the sign-in follows. */
    tellSessionEnded: () => tellFailure('error.http.401'),
  }
}
