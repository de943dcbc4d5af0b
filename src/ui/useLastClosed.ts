import { useEffect, useEffectEvent } from 'react'

/** What the open pages are about. Two may be about the same, as one comes while the other goes. */
const openPages: string[] = []

/** Calls once no page about this reward, say, is open any more: that is its kind, and `id` names it. */
export function useLastClosed(kind: string, id: string, onLastClosed: (id: string) => void) {
  const tell = useEffectEvent(onLastClosed)

  useEffect(() => {
    const subject = `${kind} ${id}`
    openPages.push(subject)
    return () => {
      openPages.splice(openPages.indexOf(subject), 1)
      if (!openPages.includes(subject)) tell(id)
    }
  }, [kind, id])
}
