/**
 * Puts an answer last, in place of the earlier one to the same question; `isChanged` tells whether
 * it says something new. Ids of questions come as numbers and as texts.
 */
export function replaceAnswer<Answer extends object>(
  answers: readonly Answer[],
  answer: Answer,
  question: keyof Answer,
) {
  const isEarlier = (other: Answer) => String(other[question]) === String(answer[question])
  const earlier = answers.find(isEarlier)
  const isSaidBefore = ([field, value]: [string, unknown]) =>
    field === question || JSON.stringify(earlier?.[field as keyof Answer]) === JSON.stringify(value)

  return {
    answers: [...answers.filter((other) => !isEarlier(other)), answer],
    isChanged: !earlier || !Object.entries(answer).every(isSaidBefore),
  }
}
