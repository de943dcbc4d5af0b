import type { Routes } from '../http.ts'

export const gamesRoutes: Routes = {}
