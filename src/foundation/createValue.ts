import { useSyncExternalStore } from 'react'

/** Something that the running app knows and its dialogs watch, but that no store keeps. */
export function createValue<Value>(initial: Value) {
  let current = initial
  const listeners = new Set<() => void>()
  const get = () => current

  return {
    get,
    set(value: Value) {
      current = value
      for (const tell of listeners) tell()
    },
    /** The value for a component, which draws anew when it changes. */
    use: () => useSyncExternalStore(subscribe, get),
    /** What follows from the value. As long as that stays the same, nothing is drawn anew. */
    useDerived: <Derived extends string | number | boolean>(derive: (value: Value) => Derived) =>
      useSyncExternalStore(subscribe, () => derive(current)),
  }

  function subscribe(listener: () => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  }
}
