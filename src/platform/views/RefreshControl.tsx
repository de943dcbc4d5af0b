import type { ComponentType } from 'react'
import { RefreshControl as PullToRefresh, type RefreshControlProps } from 'react-native'

/** Loads a list anew; goes into the `refreshControl` of a scroll area. */
export const RefreshControl: ComponentType<RefreshControlProps> = PullToRefresh
