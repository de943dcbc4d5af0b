import type { Routes } from '../http.ts'

export const deviceRoutes: Routes = {}
