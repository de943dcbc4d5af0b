import type { FocusEvent } from 'react'

/** Browsers scroll a view to a cut-off link that the keyboard reaches, and leave it there. */
export const staysAtTop: (typeof import('./staysAtTop'))['staysAtTop'] = {
  onBlur: ({ currentTarget }: FocusEvent) => {
    currentTarget.scrollTop = 0
  },
}
