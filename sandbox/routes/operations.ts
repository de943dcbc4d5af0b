import type { Handler, Routes } from '../http.ts'

const createReportHandler =
  (kind: 'crashes' | 'analytics'): Handler =>
  ({ body }, { operations }) => {
    operations[kind] = [...operations[kind], body].flat().slice(-500)
  }

/** Paths on the app's own origin, not below a gateway. */
export const operationsRoutes: Routes = {
  'GET /remote-config': (_, { operations }) => operations.remoteConfig,
  'POST /reports/crashes': createReportHandler('crashes'),
  'POST /reports/analytics': createReportHandler('analytics'),
}
