import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

// A page is covered by another and comes back into view; the app is left and opened again. What
// notices it, always for the page in front alone, as a covered one could change what lies above it:
// - `useOnFocus` runs a task whenever the page comes into view.
// - `useReloadOnReturn` loads anew each time but the first.
// - `useOnReturn` runs a task, too, but not for who has only looked at a row of the page.
// - `useOnReturnToApp` runs a task when the player comes back to the app.
// - `useReloadWhenOld` loads anew then, or with a new connection, if the last load was minutes ago.
// - `useRepeat` runs a task again and again as long as the page can be seen.

/** Runs a task whenever the screen comes into view, the first time too. */
export function useOnFocus(task: () => void) {
  const isFocused = useIsFocused()
  const run = useEffectEvent(task)

  useEffect(() => {
    if (isFocused) run()
  }, [isFocused])
}
