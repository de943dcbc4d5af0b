import { Children, useDeferredValue, type ReactNode } from 'react'

type Props = {
  /** How many of the children show before anybody scrolls. */
  inView: number
  children: ReactNode
}

/** A page, a grid or a row opens with what is in view; the rest is drawn right after it. */
export function InViewFirst({ inView, children }: Props) {
  const all = Children.toArray(children)
  const drawn = useDeferredValue(all.length, inView)
  return all.slice(0, Math.max(drawn, inView))
}
