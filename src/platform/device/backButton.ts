import { BackHandler } from 'react-native'

/** Answers `true` when the listener has dealt with the press; then nobody else is asked. */
export type BackListener = () => boolean | null | undefined

/** The last listener is asked first. Answers how to stop listening. */
export function onBackButton(listener: BackListener): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => listener() === true)
  return () => subscription.remove()
}
