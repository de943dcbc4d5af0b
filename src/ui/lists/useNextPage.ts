import { useIsFocused } from '@react-navigation/native'
import { useRef, useState } from 'react'
import type { Page } from '../../core/services/page'

/** Loads the pages of a list after the first, one at a time. `last` is the page that came last. */
export function useNextPage(last: Partial<Page>, load: (page: number) => Promise<boolean>) {
  const isFocused = useIsFocused()
  /** The page after which the next one has been asked for. */
  const asked = useRef<Partial<Page>>(undefined)
  const [request, setRequest] = useState<{ after: Partial<Page>; hasFailed: boolean }>()

  const ask = async () => {
    asked.current = last
    setRequest({ after: last, hasFailed: false })
    const worked = await load((last.number ?? 0) + 1)

    // The list may have been loaded anew since.
    if (!worked && asked.current === last) setRequest({ after: last, hasFailed: true })
  }

  const isCurrent = request?.after === last
  const hasFailed = isCurrent && request.hasFailed
  return {
    isLoading: isCurrent && !hasFailed,
    hasFailed,
    /** For the end of the list, which a scrolling player reaches several times: it asks once. */
    loadNext: () => {
      if (last.last === false && isFocused && asked.current !== last) void ask()
    },
    retry: () => {
      if (hasFailed) void ask()
    },
  }
}
