import type { Routes } from '../http.ts'

export const accountRoutes: Routes = {}
