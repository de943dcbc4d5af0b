const hourMs = 3_600_000

/** How long the day has lasted on the lottery's clock. */
function sinceMidnight(now: number) {
  const time = new Date(now).toLocaleTimeString('en-GB', { timeZone: 'America/New_York' })
  const [hours = 0, minutes = 0, seconds = 0] = time.split(':').map(Number)
  return ((hours * 60 + minutes) * 60 + seconds) * 1000
}

/** Dates of the sandbox's data, relative to the moment it started. */
export function createClock(now = Date.now()) {
  return {
    now,
    /** A moment some days (and hours) from now, as the gateways write it: "2026-03-05T17:00:00.000Z". */
    iso: (days: number, hours = 0) => new Date(now + (days * 24 + hours) * hourMs).toISOString(),
    /** A moment some days (and hours) from now, in seconds. */
    unix: (days: number, hours = 0) => Math.floor((now + (days * 24 + hours) * hourMs) / 1000),
    /** Days until a moment some minutes from the lottery's last midnight, or an earlier one. */
    daysToMidnight: (minutes: number, daysAgo = 0) =>
      (minutes * 60_000 - sinceMidnight(now - daysAgo * 24 * hourMs)) / (24 * hourMs) - daysAgo,
  }
}

export type Clock = ReturnType<typeof createClock>
