import type { KeyboardEvent } from 'react'
import type { KeyDownEvent } from 'react-native'

/**
 * For what can be pressed and has another role than "button": browsers leave its space key to us.
 * Phones press by themselves, and only a browser's event has the key on itself.
 */
export function pressBySpace(event: KeyDownEvent | KeyboardEvent<HTMLElement>) {
  if (!('key' in event) || event.key !== ' ') return
  event.preventDefault()
  if (!event.repeat) (event.currentTarget as HTMLElement).click()
}
