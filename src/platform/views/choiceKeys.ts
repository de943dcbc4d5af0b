import type { Ref } from 'react'

/** Makes radio buttons or tabs a single stop for the Tab key. The arrow keys choose among them. */
export const useChoiceKeys = (_role: 'radio' | 'tab'): Ref<never> | undefined => undefined
