import type { Routes } from '../http.ts'

export const sessionRoutes: Routes = {}
