import { memo, type ReactNode } from 'react'

type Props = { isInView: boolean; children: ReactNode }

/** Skips rendering while hidden, and catches up when it comes back into view. */
export const PausedWhileHidden = memo(
  ({ children }: Props) => children,
  (_, { isInView }) => !isInView,
)
