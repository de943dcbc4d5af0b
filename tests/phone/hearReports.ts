import type { errorService } from '../../src/foundation/errorService.ts'

/** What tells of a mistake in the code, or of something that the engine lacks. */
const faults = ['TypeError', 'ReferenceError', 'RangeError']

/** Hears of faults that the app survives: it tells nobody but its error service. */
export function hearReports(service: typeof errorService, fail: (problem: string) => void) {
  for (const way of ['log', 'logException'] as const) {
    const report = service[way]
    service[way] = (told) => {
      // Some callers say what they were doing, too.
      const parts = [told, ...Object.values(told ?? {})] as (Partial<Error> | null | undefined)[]
      const fault = parts.find((part) => faults.includes(part?.name ?? ''))
      if (fault) fail(String(fault.stack))
      return report(told)
    }
  }
}
