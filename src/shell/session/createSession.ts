import { SessionService } from '../../foundation/http/SessionService'
import { appState, type AppStateName } from '../../platform/device/appState'
import type { Dispatch } from '../../store/types'
import { keepAlive } from './keepAlive'
import { limited } from './limited'
import { loadFeeds } from './loadFeeds'

const keepAliveMs = 10_000

/** Keeps the player's sessions alive while the app is in front, and rests while it isn't. */
export function createSession(dispatch: Dispatch) {
  let state = appState.current()
  let timer: ReturnType<typeof setInterval> | undefined
  let unsubscribe = () => {}
  let isOver = false

  async function sessionStart() {
    await limited(SessionService.status())
    setKeepAliveTimer()
    await limited(SessionService.init())
  }

  function setKeepAliveTimer() {
    // The player may have left while the gateway was asked.
    if (isOver || !isInFront()) return
    dispatch(keepAlive())
    timer ??= setInterval(() => isInFront() && dispatch(keepAlive()), keepAliveMs)
  }

  function rest() {
    clearInterval(timer)
    timer = undefined
  }

  async function handleAppStateChange(next: AppStateName) {
    const previous = state
    state = next
    if (next !== 'active') return rest()
    if (previous === 'active') return

    await sessionStart()
    await dispatch(loadFeeds())
  }

  return {
    sessionStart,

    /** From here on the session follows the app into the background and back. */
    followAppState() {
      if (isOver) return
      state = appState.current()
      if (state !== 'active') rest()
      // The player was away when the gateway answered.
      else if (!timer) setKeepAliveTimer()
      unsubscribe = appState.subscribe((next) => void handleAppStateChange(next))
    },

    end() {
      isOver = true
      unsubscribe()
      rest()
    },
  }
}

const isInFront = () => appState.current() === 'active'
