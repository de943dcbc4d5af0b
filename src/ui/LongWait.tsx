import { useEffect, useState } from 'react'
import { AnimatedLoading } from './AnimatedLoading'

/** An animation for long waits alone: most are over before anybody would see it. */
export function LongWait() {
  const [isLong, setLong] = useState(false)

  useEffect(() => {
    const timer = setTimeout(() => setLong(true), 300)
    return () => clearTimeout(timer)
  }, [])

  return isLong && <AnimatedLoading />
}
