import type { Routes } from '../http.ts'

export const loyaltyRoutes: Routes = {}
