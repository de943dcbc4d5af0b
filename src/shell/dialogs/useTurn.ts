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

/** A phone shows no second dialog before the first one has faded out. */
const fadeMs = 400

let wanted: readonly Turn[] = []
let isFading = false
const current = createValue<Turn | undefined>(undefined)

function passOn() {
  const next = order.find((turn) => wanted.includes(turn))
  if (isFading || next === current.get()) return
  if (!current.get()) return current.set(next)

  current.set(undefined)
  isFading = true
  setTimeout(() => {
    isFading = false
    passOn()
  }, fadeMs)
}

/** Whether a dialog that is to show may do so now: it waits while a more pressing one is there. */
export function useTurn(turn: Turn, isWanted: boolean) {
  const shown = current.use()

  useLayoutEffect(() => {
    if (!isWanted) return
    wanted = [...wanted, turn]
    passOn()
    return () => {
      wanted = wanted.filter((one) => one !== turn)
      passOn()
    }
  }, [turn, isWanted])

  return isWanted && shown === turn
}
