import type { Routes } from '../http.ts'

export const historyRoutes: Routes = {}
