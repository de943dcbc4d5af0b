import { useState } from 'react'
import type { Draw } from '../../core/models/promotions/Draw'
import { DrawAction } from '../../core/models/promotions/DrawAction'
import type { DrawChoice, DrawOptOut } from '../../core/models/promotions/DrawOptOut'
import { useBusy } from '../../ui/useBusy'

/**
 * Whether the player stays out of a drawing: as he has chosen here, else by his stored choice, else by
 * the drawing's own rule. `submit` answers whether the choice was taken.
 */
export function useOptOut(
  draw: Draw | null | undefined,
  preferences: readonly DrawChoice[] | undefined,
  submit: (choice: DrawOptOut) => Promise<boolean>,
) {
  const [choice, setChoice] = useState<DrawOptOut>()
  const [lastPreferences, setLastPreferences] = useState(preferences)
  const { isBusy, run } = useBusy()
  if (preferences !== lastPreferences) {
    setLastPreferences(preferences)
    // Choices that were fetched after the player's own was stored know better.
    if (!isBusy) setChoice(undefined)
  }

  const known = [choice, ...(preferences ?? [])].find((one) => one?.drawId === draw?.id)
  const optedOut = known?.optOut ?? draw?.defaultDrawAction === DrawAction.OPT_OUT

  const toggle = () =>
    run(async () => {
      const wanted = { drawId: draw?.id ?? 0, optOut: !optedOut }
      setChoice(wanted)
      if (!(await submit(wanted))) setChoice({ ...wanted, optOut: optedOut })
    })

  return { optedOut, isBusy, toggle: () => void toggle() }
}
