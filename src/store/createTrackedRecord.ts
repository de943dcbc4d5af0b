import { errorService } from '../foundation/errorService'
import { withTimeout } from '../platform/withTimeout'
import type { AppStore } from './createAppStore'
import { parseSlices, stringifySlices, type Slices, type StoredRecord } from './storedSlices'

export type RecordStorage = {
  getItem: (key: string) => Promise<string | null>
  setItem: (key: string, value: string) => Promise<void>
}

export type TrackedRecord = ReturnType<typeof createTrackedRecord>

/** Reads and saves a record, and tells whether its slices have changed since. */
export function createTrackedRecord(record: StoredRecord, store: AppStore, storage: RecordStorage) {
  const { key, slices } = record
  const currentSlices = (): Slices =>
    Object.fromEntries(slices.map((slice) => [slice, store.getState()[slice]]))

  /** The slices as they were when last saved or restored. */
  let savedSlices = currentSlices()
  /** The stored JSON, if known. A missing record counts as the initial state. */
  let savedJson: string | undefined = stringifySlices(record, savedSlices)
  /** The last write failed, and the failure was reported. */
  let hasFailed = false

  const tracked = {
    ...record,
    /** Whether the record has been read. Before that, a write could overwrite stored data. */
    wasRead: false,
    /** Settles when the current writes are done. */
    writing: undefined as Promise<void> | undefined,

    isChanged: () => slices.some((slice) => store.getState()[slice] !== savedSlices[slice]),

    markAsUnchanged() {
      savedSlices = currentSlices()
    },

    async read(): Promise<Slices> {
      const json = await withTimeout(storage.getItem(key))
      tracked.wasRead = true
      if (json === null) return {}
      try {
        const storedSlices = parseSlices(json)
        savedJson = json
        return storedSlices
      } catch {
        // Doesn't report the caught error, which would quote the record's content.
        errorService.logException(new Error(`The stored record "${key}" can't be read.`))
        // Marks the record to be replaced, or every start would report it again.
        savedSlices = {}
        savedJson = undefined
        return {}
      }
    },

    async save() {
      const newSlices = currentSlices()
      const json = stringifySlices(record, newSlices)
      if (json !== savedJson) await storage.setItem(key, json)
      savedSlices = newSlices
      savedJson = json
      hasFailed = false
    },

    /** Reports only the first failure, because the write is retried on every state change. */
    handleFailure(error: unknown) {
      if (!hasFailed) errorService.logException(error)
      hasFailed = true
      savedJson = undefined
    },
  }
  return tracked
}
