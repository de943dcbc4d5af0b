import { Children, useEffect, useState, type ReactNode } from 'react'

type Props = {
  /** How many of the children show before anybody scrolls. */
  inView: number
  children: ReactNode
}

/** A page, a grid or a row opens with what is in view; the rest is drawn right after it. */
export const InViewFirst = ({ inView, children }: Props) =>
  useInViewFirst(Children.toArray(children), inView)

/** The items to draw by now: first those in view, and four times as many after each frame. */
export function useInViewFirst<Item>(items: readonly Item[], inView: number) {
  const [drawn, setDrawn] = useState(inView)
  const hasMore = drawn < items.length

  useEffect(() => {
    if (!hasMore) return
    let timer: ReturnType<typeof setTimeout>
    const frame = requestAnimationFrame(() => {
      // The frame is shown once this has returned.
      timer = setTimeout(() => setDrawn(4 * drawn))
    })
    return () => {
      cancelAnimationFrame(frame)
      clearTimeout(timer)
    }
  }, [hasMore, drawn])

  return items.slice(0, drawn)
}
