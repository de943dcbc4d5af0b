import { useDrawerStatus } from '@react-navigation/drawer'
import { memo, useEffect, useState, type ReactElement } from 'react'
import { onBackButton } from '../platform/device/backButton'
import { Reachable } from '../platform/views/Reachable'

/** The content of the side menu, which costs next to nothing while the menu is closed. */
export function MenuContent({ children }: { children: ReactElement }) {
  const isOpen = useDrawerStatus() === 'open'
  const [isDue, setDue] = useState(false)

  // The closed menu waits until the screen in view has been drawn and can be used.
  useEffect(() => {
    const timer = setTimeout(() => setDue(true), 300)
    return () => clearTimeout(timer)
  }, [])

  useEffect(() => {
    if (!isOpen) return
    // In a browser the menu closes on the back key by itself, just before anybody is asked.
    const stop = onBackButton(() => true)
    return () => void setTimeout(stop)
  }, [isOpen])

  return (
    <Reachable when={isOpen} beginsAnew>
      {(isDue || isOpen) && <Content isOpen={isOpen}>{children}</Content>}
    </Reachable>
  )
}

type ContentProps = { isOpen: boolean; children: ReactElement }

/** While closed it is drawn anew for another player only, not with every page that opens. */
const Content = memo(
  ({ children }: ContentProps) => children,
  (before, now) => !now.isOpen && before.children.type === now.children.type,
)
