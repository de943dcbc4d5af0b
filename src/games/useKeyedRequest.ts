import { useState } from 'react'
import type { Thunk } from '../store/types'
import { useLoading } from '../ui/lists/useLoading'

/**
 * Loads the data for a key, and keeps it in the component: the store has only the latest response,
 * which may belong to another screen. An empty key loads nothing. A new `page` loads again, and
 * keeps the old data until the response arrives.
 */
export function useKeyedRequest<Data>(
  createRequest: (onSuccess: (data: Data) => void) => Thunk<Promise<boolean>>,
  key: string,
  page = 0,
) {
  const [dataByKey, setDataByKey] = useState<ReadonlyMap<string, Data>>(new Map())
  const saveData = (data: Data) => setDataByKey((previous) => new Map(previous).set(key, data))
  const loading = useLoading(
    async (dispatch) => !key || dispatch(createRequest(saveData)),
    `${key} ${page}`,
  )
  return { data: dataByKey.get(key), loading }
}
