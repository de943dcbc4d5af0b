import { useState } from 'react'
import type { Draw } from '../../core/models/promotions/Draw'
import { DrawAction } from '../../core/models/promotions/DrawAction'
import type { DrawPreference, DrawOptOut } from '../../core/models/promotions/DrawOptOut'
import { useBusy } from '../../ui/useBusy'

/**
 * Returns whether the player has opted out of a drawing, and a function that changes this. A change
 * made here counts first, then the saved preference, then the drawing's default. `submit` must
 * return whether the preference was saved.
 */
export function useOptOut(
  draw: Draw | null | undefined,
  preferences: readonly DrawPreference[] | undefined,
  submit: (preference: DrawOptOut) => Promise<boolean>,
) {
  const [change, setChange] = useState<DrawOptOut>()
  const [lastPreferences, setLastPreferences] = useState(preferences)
  const { isBusy, run } = useBusy()
  if (preferences !== lastPreferences) {
    setLastPreferences(preferences)
    // Preferences that were fetched after the change was saved are newer.
    if (!isBusy) setChange(undefined)
  }

  const latest = [change, ...(preferences ?? [])].find((known) => known?.drawId === draw?.id)
  const optedOut = latest?.optOut ?? draw?.defaultDrawAction === DrawAction.OPT_OUT

  const toggle = () =>
    run(async () => {
      const newPreference = { drawId: draw?.id ?? 0, optOut: !optedOut }
      setChange(newPreference)
      if (!(await submit(newPreference))) setChange({ ...newPreference, optOut: optedOut })
    })

  return { optedOut, isBusy, toggle: () => void toggle() }
}
