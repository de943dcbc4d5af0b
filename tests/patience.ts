/**
 * How long a test waits for one thing: as long as a slow computer may take for it, but not until the
 * app gives up a silent back end, after a minute. Else whoever waits for that would pass.
 */
export const patienceMs = 50_000
