import { memo, type ReactNode } from 'react'

type Props = { isInView: boolean; children: ReactNode }

/** Isn't drawn anew while it lies hidden; back in view, it shows what has come meanwhile. */
export const DrawnInView = memo(
  ({ children }: Props) => children,
  (_, { isInView }) => !isInView,
)
