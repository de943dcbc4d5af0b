import type { KeyboardEvent } from 'react'
import type { KeyDownEvent } from 'react-native'

const steps = new Map([
  ['ArrowLeft', -1],
  ['ArrowRight', 1],
  // Browsers press by themselves only what has the role "button".
  [' ', 0],
])

/** The arrow keys go from tab to tab, the space key presses. On phones the event has no such key. */
export function goByKeys(event: KeyDownEvent | KeyboardEvent<HTMLElement>) {
  const step = 'key' in event ? steps.get(event.key) : undefined
  if (step === undefined) return
  event.preventDefault()
  const tab = event.currentTarget as HTMLElement
  const tabs = [...(tab.parentElement?.children ?? [])] as HTMLElement[]
  const next = tabs.at((tabs.indexOf(tab) + step) % tabs.length)
  next?.focus()
  next?.click()
}
