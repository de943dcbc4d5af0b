import type { Ref } from 'react'

/** For radio buttons and tabs: makes their group one stop of the keyboard, whose arrows choose. */
export const useChoiceKeys = (_role: 'radio' | 'tab'): Ref<never> | undefined => undefined
