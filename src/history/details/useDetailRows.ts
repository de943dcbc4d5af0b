import { useEffect, useEffectEvent } from 'react'
import type { RowsOf } from '../../store/history/historyLists'
import type { Paging } from '../../store/history/paging'
import { useAppSelector } from '../../store/hooks'
import type { Loading } from '../../ui/lists/useLoading'
import { useOwn } from '../../ui/useOwn'
import { useHistoryList } from '../list/useHistoryList'

/**
 * The rows of one drawing or game, which may have been asked for already. Once they are there, they
 * stay: leaving the history empties it while this screen can still be seen.
 */
export function useDetailRows<Name extends 'entries' | 'plays'>(name: Name, id?: number | string) {
  const { rows, loading } = useHistoryList(name, id)
  const paging = useAppSelector(({ historyPagination }) => historyPagination[name])
  const { about, request, failure }: Paging = paging ?? {}

  const areOwn = !request && !failure && about !== undefined && about.id === id
  const own = useOwn(rows as RowsOf<Name>, () => areOwn)

  const start = useEffectEvent(() => {
    if (!areOwn && !failure && request?.about.id !== id) loading.reload()
  })
  useEffect(() => start(), [id])

  const before: Loading['state'] = failure ? 'failed' : 'loading'
  const ownLoading: Loading = { ...loading, state: own ? 'ready' : before }
  return { rows: own, loading: ownLoading }
}
