let last: Promise<unknown> = Promise.resolve()

/**
 * Signs in and out one after the other. Each answer sets or ends the cookies when it arrives, so a
 * late one would undo what the player did after it.
 */
export function inTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const answer = last.then(ask)
  last = answer.catch(() => {})
  return answer
}
