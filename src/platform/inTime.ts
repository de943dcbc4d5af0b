/** Fails when the answer takes too long: some stores leave a request unanswered for ever. */
export function inTime<T>(answer: Promise<T>, longestMs = 5000): Promise<T> {
  return new Promise((resolve, reject) => {
    const silence = new Error(`No answer within ${longestMs / 1000} s`)
    const timer = setTimeout(reject, longestMs, silence)
    answer.then(resolve, reject).finally(() => clearTimeout(timer))
  })
}
