import { useEffect, useLayoutEffect, useRef } from 'react'

export const Reachable: (typeof import('./Reachable'))['Reachable'] = (props) => {
  const { when, beginsAnew, children } = props
  const whole = useRef<HTMLDivElement>(null)
  const wasReachable = useRef(when)
  const lastFocused = useRef<HTMLElement>(null)

  // The browser takes the focus from what is covered only once that has been drawn.
  useLayoutEffect(() => {
    const focused = document.activeElement as HTMLElement | null
    if (!when) lastFocused.current = whole.current?.contains(focused) ? focused : null
  }, [when])

  useEffect(() => {
    // What uncovers one part may cover the one that has the focus.
    if (when && !wasReachable.current && isFocusLost()) {
      whole.current?.focus({ preventScroll: true })
      if (!beginsAnew) lastFocused.current?.focus({ preventScroll: true })
    }
    wasReachable.current = when
  }, [when, beginsAnew])

  return (
    // Browsers of before 2023 know only the second way to hide it.
    <div ref={whole} tabIndex={-1} inert={!when} aria-hidden={!when} style={style}>
      {children}
    </div>
  )
}

const isFocusLost = () =>
  document.activeElement === document.body || !!document.activeElement?.closest('[inert]')

const style = {
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  minHeight: 0,
  outline: 'none',
} as const
