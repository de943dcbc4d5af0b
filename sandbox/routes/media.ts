import type { Routes } from '../http.ts'

export const mediaRoutes: Routes = {}
