import { useEffect, useRef } from 'react'

export const Reachable: (typeof import('./Reachable'))['Reachable'] = ({ when, children }) => {
  const whole = useRef<HTMLDivElement>(null)
  const wasReachable = useRef(when)

  useEffect(() => {
    // What uncovers one part covers the one that has the focus.
    if (when && !wasReachable.current) whole.current?.focus()
    wasReachable.current = when
  }, [when])

  return (
    // Browsers of before 2023 know only the second way to hide it.
    <div ref={whole} tabIndex={-1} inert={!when} aria-hidden={!when} style={style}>
      {children}
    </div>
  )
}

const style = {
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  minHeight: 0,
  outline: 'none',
} as const
