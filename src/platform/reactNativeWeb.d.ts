declare module 'react-native-web' {
  export const InteractionManager: { setDeadline: (milliseconds: number) => void }
}
