import { useEffect, useEffectEvent } from 'react'

/** The records that open pages show. While one page replaces another, both may show the same. */
const openRecords: string[] = []

/** Calls back once no page about a record is open. `kind` is a type of record, like "reward". */
export function useOnLastPageClosed(kind: string, id: string, onLastClosed: (id: string) => void) {
  const reportClosed = useEffectEvent(onLastClosed)

  useEffect(() => {
    const record = `${kind} ${id}`
    openRecords.push(record)
    return () => {
      openRecords.splice(openRecords.indexOf(record), 1)
      if (!openRecords.includes(record)) reportClosed(id)
    }
  }, [kind, id])
}
