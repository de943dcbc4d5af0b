import { useEffect, useEffectEvent, useState } from 'react'

/**
 * The key of the selected tab, which changes by presses alone. Each press is told, one on the
 * selected tab too, as soon as its tab is drawn: what is scrolled or set then is set to last.
 */
export function useSelectedTab(first: string | undefined, onPressed: (key: string) => void) {
  const [selected, setSelected] = useState({ key: first, isPressed: false })
  const tell = useEffectEvent(onPressed)

  useEffect(() => {
    if (selected.isPressed && selected.key !== undefined) tell(selected.key)
  }, [selected])

  const press = (key: string) => setSelected({ key, isPressed: true })
  return [selected.key, press] as const
}
