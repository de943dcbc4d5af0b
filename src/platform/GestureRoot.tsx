/** Recognises the gestures of everything below it. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler'
