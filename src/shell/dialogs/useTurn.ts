import { useLayoutEffect } from 'react'
import { createValue } from '../createValue'

/** What may lie over the whole app, the most pressing first. */
const order = [
  'maintenance',
  'update',
  'unavailable',
  'suspended',
  'reactivation',
  'error',
  'vendorError',
  'review',
  'busy',
] as const

export type Turn = (typeof order)[number]

const wanted = createValue<readonly Turn[]>([])

/** Whether a dialog that is to show may do so now: it waits while a more pressing one is there. */
export function useTurn(turn: Turn, isWanted: boolean) {
  const others = wanted.use()

  useLayoutEffect(() => {
    if (!isWanted) return
    wanted.set([...wanted.get(), turn])
    return () => wanted.set(wanted.get().filter((one) => one !== turn))
  }, [turn, isWanted])

  return isWanted && !others.some((other) => order.indexOf(other) < order.indexOf(turn))
}
