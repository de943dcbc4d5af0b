import { AppState } from 'react-native'

/** "inactive" is iOS between the two others, as while a call comes in. */
export type AppStateName = 'active' | 'inactive' | 'background'

const nameOf = (state: unknown): AppStateName =>
  state === 'inactive' || state === 'background' ? state : 'active'

/** Whether the app is in front; in a browser, whether its tab is. */
export const appState = {
  current: () => nameOf(AppState.currentState),
  /** Answers how to stop listening. */
  subscribe(listener: (state: AppStateName) => void): () => void {
    const subscription = AppState.addEventListener('change', (state) => listener(nameOf(state)))
    return () => subscription.remove()
  },
}
