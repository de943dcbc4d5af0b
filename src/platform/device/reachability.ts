import { addEventListener, configure, fetch } from '@react-native-community/netinfo'

// By default the package asks a foreign server whether the internet is there.
configure({ reachabilityShouldRun: () => false })

/** Whether the device has a connection; nothing while that can't be told. */
export type IsConnected = boolean | undefined

export type Reachability = {
  query: () => Promise<IsConnected>
  /** Calls the listener when the connection changes. Answers how to stop listening. */
  subscribe: (listener: (isConnected: IsConnected) => void) => () => void
}

export const reachability: Reachability = {
  query: async () => (await fetch()).isConnected ?? undefined,
  subscribe: (listener) =>
    addEventListener(({ isConnected }) => listener(isConnected ?? undefined)),
}
