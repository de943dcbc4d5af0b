import type { Routes } from '../http.ts'

export const profileRoutes: Routes = {}
