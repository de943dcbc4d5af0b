import type { errorService } from '../../src/foundation/errorService.ts'

type Told = { name?: string; code?: string; stack?: string } | null | undefined

/** What tells of a mistake in the code, or of something that the engine or the phone lacks. */
const faults = ['TypeError', 'ReferenceError', 'RangeError', 'ERR_UNAVAILABLE']

/** Hears of faults that the app survives: it tells nobody but its error service. */
export function hearReports(service: typeof errorService, fail: (problem: string) => void) {
  for (const way of ['log', 'logException'] as const) {
    const report = service[way]
    service[way] = (told) => {
      // Some callers say what they were doing, too.
      const parts: Told[] = [told, ...Object.values(told ?? {})]
      const fault = parts.find((part) =>
        faults.some((one) => [part?.name, part?.code].includes(one)),
      )
      if (fault) fail(String(fault.stack))
      return report(told)
    }
  }
}
