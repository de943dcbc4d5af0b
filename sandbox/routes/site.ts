import type { Routes } from '../http.ts'

export const siteRoutes: Routes = {}
