import type { FocusEvent } from 'react'

export const isLeftByPress: (typeof import('./leftByPress'))['isLeftByPress'] = (event) =>
  (event as unknown as FocusEvent).relatedTarget === null
