import type { ComponentType } from 'react'
import type { ScreenName } from '../foundation/navigation/routeTree'

/**
 * The component behind each screen name of the route tree. A feature adds its screens here; a name
 * that is missing shows a placeholder.
 */
export const screens: Partial<Record<ScreenName, ComponentType>> = {}
