/** Tells the scroll views below it where the on-screen keyboard is. */
export { KeyboardProvider } from 'react-native-keyboard-controller'
