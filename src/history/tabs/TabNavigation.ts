import type { ScreenProps } from '../../foundation/navigation/ScreenProps'

/** The stack that holds the history. */
export type TabNavigation = ScreenProps<object>['navigation']
