/** More than a player goes back without pressing anything in between. */
const stock = 10

type Entry = { stepsLeft?: number } | null

/**
 * Hands the browser's back button to the app, which answers whether it had anything to go back from.
 * Where it had not, the browser leaves the app.
 *
 * Each press uses up an entry of the browser's history, so the app keeps some in stock. It makes them
 * while the player presses something: browsers pass over those that a page makes by itself.
 */
export function followBrowserBack(goBack: () => boolean) {
  // After a reload the entries from before are still there.
  let stepsLeft = (history.state as Entry)?.stepsLeft ?? 0
  let isLeaving = false
  history.replaceState({ stepsLeft } satisfies Entry, '')

  const fillUp = () => {
    isLeaving = false
    while (stepsLeft < stock) history.pushState({ stepsLeft: ++stepsLeft } satisfies Entry, '')
  }
  window.addEventListener('click', fillUp, true)
  window.addEventListener('keydown', fillUp, true)

  window.addEventListener('popstate', () => {
    const before = stepsLeft
    stepsLeft = (history.state as Entry)?.stepsLeft ?? before
    // The player has pressed the forward button, or a link to a part of the page.
    if (stepsLeft >= before) return
    isLeaving ||= !goBack()
    if (isLeaving) history.go(-stepsLeft || -1)
  })
}
