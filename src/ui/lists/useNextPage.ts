import { useIsFocused } from '@react-navigation/native'
import { useRef, useState } from 'react'
import type { Page } from '../../core/services/page'

/** What a list knows of the page that follows its last row. */
export type NextPage = {
  /** Absent when there is no next page. */
  state?: 'unseen' | 'loading' | 'failed'
  /** For the end of the list, which a scrolling player reaches several times. */
  loadNext: () => void
  retry: () => void
}

/** Loads the pages of a list after the first, one at a time. `last` is the page that came last. */
export function useNextPage(
  last: Partial<Page>,
  load: (page: number) => Promise<boolean>,
): NextPage {
  const isFocused = useIsFocused()
  /** The page after which the next one has been asked for. */
  const asked = useRef<Partial<Page>>(undefined)
  const [request, setRequest] = useState<{ after: Partial<Page>; state: 'loading' | 'failed' }>()

  const ask = async () => {
    asked.current = last
    setRequest({ after: last, state: 'loading' })
    const worked = await load((last.number ?? 0) + 1)

    // The list may have been loaded anew since.
    if (!worked && asked.current === last) setRequest({ after: last, state: 'failed' })
  }

  const hasNext = last.last === false
  const state = request?.after === last ? request.state : 'unseen'
  return {
    state: hasNext ? state : undefined,
    loadNext: () => {
      if (hasNext && isFocused && asked.current !== last) void ask()
    },
    retry: () => {
      if (state === 'failed') void ask()
    },
  }
}
