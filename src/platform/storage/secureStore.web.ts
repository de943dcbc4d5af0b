import { inTime } from '../inTime'
import { crashReporter } from '../reports/crashReporter'
import type { SecureOptions } from './secureStore'

type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer }

/** The browser may drop a page's connection at any time, so each request opens its own. */
function openDatabase(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const opening = indexedDB.open('secure-store', 1)
    opening.onupgradeneeded = () => {
      opening.result.createObjectStore('keys')
      opening.result.createObjectStore('records')
    }
    opening.onsuccess = () => resolve(opening.result)
    opening.onerror = () => reject(opening.error)
  })
}

async function run<T>(
  name: 'keys' | 'records',
  mode: IDBTransactionMode,
  send: (table: IDBObjectStore) => IDBRequest<T>,
): Promise<T> {
  const database = await openDatabase()
  try {
    return await new Promise((resolve, reject) => {
      const transaction = database.transaction(name, mode)
      const request = send(transaction.objectStore(name))
      // A full disk shows only when the transaction ends, after the request's own success.
      transaction.oncomplete = () => resolve(request.result)
      transaction.onabort = () => reject(transaction.error)
    })
  } finally {
    database.close()
  }
}

const ask = <T>(...request: Parameters<typeof run<T>>) => inTime(run(...request))

const findKey = () => ask<CryptoKey | undefined>('keys', 'readonly', (keys) => keys.get('main'))

/** The key never leaves the browser: scripts can use it, not read it. */
async function readKey() {
  const kept = await findKey()
  if (kept) return kept

  const usages = ['encrypt', 'decrypt'] as const
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, usages)
  try {
    await ask('keys', 'readwrite', (keys) => keys.add(made, 'main'))
    return made
  } catch {
    // Another tab was faster; or this is a private window that keeps no keys, and the records last
    // as long as the page.
    return (await findKey()) ?? made
  }
}

let key: Promise<CryptoKey> | undefined

function getKey() {
  key ??= readKey().catch((error: unknown) => {
    key = undefined
    throw error
  })
  return key
}

const nameOf = (name: string, { storageArea }: SecureOptions) => `${storageArea}/${name}`

export const secureStore: (typeof import('./secureStore'))['secureStore'] = {
  async getItem(name, options) {
    const sealed = await ask<Sealed | undefined>('records', 'readonly', (records) =>
      records.get(nameOf(name, options)),
    )
    if (!sealed) return null

    const { iv, data } = sealed
    const opener = await getKey()
    try {
      const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, opener, data)
      return new TextDecoder().decode(text)
    } catch {
      // Damaged, or sealed with a key that is gone: the record is lost, and goes, or every start would
      // report it.
      crashReporter.recordError(new Error(`The stored record "${name}" can't be decrypted.`))
      await secureStore.deleteItem(name, options).catch(() => {})
      return null
    }
  },

  async setItem(name, value, options) {
    const iv = crypto.getRandomValues(new Uint8Array(12))
    const text = new TextEncoder().encode(value)
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await getKey(), text)

    const sealed: Sealed = { iv, data }
    await ask('records', 'readwrite', (records) => records.put(sealed, nameOf(name, options)))
  },

  async deleteItem(name, options) {
    await ask('records', 'readwrite', (records) => records.delete(nameOf(name, options)))
  },
}
