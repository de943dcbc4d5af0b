import { useLayoutEffect } from 'react'
import { createValue } from '../../foundation/createValue'
import { dialogFadeMs } from '../../platform/animation'

/** What may lie over the app, the most pressing first. */
const order = [
  'maintenance',
  'update',
  'unavailable',
  'suspended',
  'reactivation',
  'error',
  'vendorError',
  // The dialogs of the screens, which see to it themselves that they follow each other.
  'screen',
  'review',
  'busy',
] as const

export type Turn = (typeof order)[number]

const wanted = new Set<{ turn: Turn }>()
const current = createValue<Turn | undefined>(undefined)
let isFading = false

function passOn() {
  const next = order.find((turn) => [...wanted].some((one) => one.turn === turn))
  if (isFading || next === current.get()) return
  if (!current.get() || !dialogFadeMs) return current.set(next)

  current.set(undefined)
  isFading = true
  setTimeout(() => {
    isFading = false
    passOn()
  }, dialogFadeMs)
}

/** Whether a dialog that is to show may do so now: it waits while a more pressing one is there. */
export function useTurn(turn: Turn, isWanted: boolean) {
  const shown = current.use()

  useLayoutEffect(() => {
    if (!isWanted) return
    const dialog = { turn }
    wanted.add(dialog)
    passOn()
    return () => {
      wanted.delete(dialog)
      passOn()
    }
  }, [turn, isWanted])

  return isWanted && shown === turn
}
