import type { KeyboardEvent } from 'react'
import type { KeyDownEvent } from 'react-native'

/**
 * Makes the space key press an element. By themselves, browsers do this only for buttons. Does
 * nothing on phones, where the event itself has no `key`.
 */
export function pressOnSpace(event: KeyDownEvent | KeyboardEvent<HTMLElement>) {
  if (!('key' in event) || event.key !== ' ') return
  event.preventDefault()
  if (!event.repeat) (event.currentTarget as HTMLElement).click()
}
