import type { ScannerTab } from './scannerTabs'

/** In milliseconds. The camera tells a code once a second: this one was out of sight for two. */
const absence = 3000

/**
 * Knows which codes have had their answer: a ticket that is still held before the camera isn't sent
 * again. Each tab has answers of its own.
 */
export class AnsweredCodes {
  private readonly codes = new Map<string, { tabs: Set<ScannerTab>; seenAt: number }>()
  private readFor = 0
  private readingSince: number | undefined

  /** Answers how to stop. While the camera rests, no time passes. */
  readonly startReading = () => {
    this.readingSince = performance.now()
    return () => {
      this.readFor = this.time
      this.readingSince = undefined
    }
  }

  /** Takes note of all codes in sight. */
  see(inSight: readonly string[]) {
    for (const [code, { seenAt }] of this.codes) {
      if (this.time - seenAt >= absence) this.codes.delete(code)
    }
    for (const code of inSight) {
      const known = this.codes.get(code)
      if (known) known.seenAt = this.time
    }
  }

  has = (tab: ScannerTab, code: string) => this.codes.get(code)?.tabs.has(tab) ?? false

  add(tab: ScannerTab, code: string) {
    const { tabs = new Set<ScannerTab>() } = this.codes.get(code) ?? {}
    this.codes.set(code, { tabs: tabs.add(tab), seenAt: this.time })
  }

  /** What is still held there counts once more. */
  forget(tab: ScannerTab) {
    for (const { tabs } of this.codes.values()) tabs.delete(tab)
  }

  private get time() {
    const { readingSince } = this
    return this.readFor + (readingSince === undefined ? 0 : performance.now() - readingSince)
  }
}
