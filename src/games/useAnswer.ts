import { useState } from 'react'
import type { Thunk } from '../store/types'
import { useLoading } from '../ui/lists/useLoading'

/**
 * What a request has brought for this key; for none there is nothing to ask for. Pages about other
 * games may lie below or in front, and the store knows only what was asked for last. With another
 * `part` it asks anew, and what was there stays until the answer comes.
 */
export function useAnswer<Answer>(
  ask: (onSuccess: (answer: Answer) => void) => Thunk<Promise<boolean>>,
  key: string,
  part = 0,
) {
  const [answers, setAnswers] = useState<ReadonlyMap<string, Answer>>(new Map())
  const take = (answer: Answer) => setAnswers((others) => new Map(others).set(key, answer))
  const loading = useLoading(async (dispatch) => !key || dispatch(ask(take)), `${key} ${part}`)
  return { answer: answers.get(key), loading }
}
