import type { Routes } from '../http.ts'

export const vendorRoutes: Routes = {}
