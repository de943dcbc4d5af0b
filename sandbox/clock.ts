const hourMs = 3_600_000

/** Dates of the sandbox's data, relative to the moment it started. */
export function createClock(now = Date.now()) {
  return {
    now,
    /** A moment some days (and hours) from now, as the gateways write it: "2026-03-05T17:00:00.000Z". */
    iso: (days: number, hours = 0) => new Date(now + (days * 24 + hours) * hourMs).toISOString(),
    /** The same moment in seconds. */
    unix: (days: number, hours = 0) => Math.floor((now + (days * 24 + hours) * hourMs) / 1000),
  }
}

export type Clock = ReturnType<typeof createClock>
