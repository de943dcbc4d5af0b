import { Fragment, useState, type ReactNode } from 'react'
import { useAppSelector } from '../store/hooks'
import { playerOf } from '../store/playerOf'
import { SignInMessage } from '../ui/lists/SignInMessage'

type Props = {
  /** The history has nothing for guests. */
  isHistory: boolean
  children: ReactNode
}

/**
 * What a page shows or holds of a player goes with him, be it a dialog, a code or a text that he has
 * half written: it starts anew once he has left, also in another tab. What a guest has begun stays
 * when he signs in.
 */
export function ForgetsPlayer({ isHistory, children }: Props) {
  const player = useAppSelector(playerOf)
  const [last, setLast] = useState({ player, departures: 0 })

  if (player !== last.player) {
    const hasLeft = last.player !== undefined
    setLast({ player, departures: last.departures + Number(hasLeft) })
  }
  // While a player leaves, the back ends would still answer with what is his.
  if (isHistory && player === undefined) return <SignInMessage route="History" />
  return <Fragment key={last.departures}>{children}</Fragment>
}
