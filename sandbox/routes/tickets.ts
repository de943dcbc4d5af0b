import type { Routes } from '../http.ts'

export const ticketsRoutes: Routes = {}
