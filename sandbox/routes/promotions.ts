import type { Routes } from '../http.ts'

export const promotionsRoutes: Routes = {}
