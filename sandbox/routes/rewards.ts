import type { Routes } from '../http.ts'

export const rewardsRoutes: Routes = {}
