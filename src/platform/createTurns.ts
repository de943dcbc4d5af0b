/** Runs one task after the other, in the order in which they are asked for. */
export function createTurns() {
  let last: Promise<unknown> = Promise.resolve()

  return <Answer>(task: () => Promise<Answer>): Promise<Answer> => {
    const answer = last.then(task)
    last = answer.catch(() => {})
    return answer
  }
}
