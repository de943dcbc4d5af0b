import { fireEvent } from '@testing-library/react'

/** Lets dialogs fade in or out to the end, which the stand-in for a browser never does. */
export function endAnimations() {
  for (const element of document.querySelectorAll('div')) fireEvent.animationEnd(element)
}
