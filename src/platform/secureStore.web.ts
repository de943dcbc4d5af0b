import { crashReporter } from './crashReporter'
import type { SecureOptions } from './secureStore'

type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer }

const answerOf = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })

function openDatabase() {
  const opening = indexedDB.open('secure-store', 1)
  opening.onupgradeneeded = () => {
    opening.result.createObjectStore('keys')
    opening.result.createObjectStore('records')
  }
  return answerOf(opening)
}

let database: Promise<IDBDatabase> | undefined
let key: Promise<CryptoKey> | undefined

async function table(name: 'keys' | 'records', mode: IDBTransactionMode = 'readonly') {
  database ??= openDatabase()
  return (await database).transaction(name, mode).objectStore(name)
}

/** The key never leaves the browser: scripts can use it, not read it. */
async function readKey() {
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ])
  // One transaction, so that two tabs that start together agree on one key.
  const keys = await table('keys', 'readwrite')
  const kept = (await answerOf(keys.get('main'))) as CryptoKey | undefined
  if (kept) return kept
  try {
    await answerOf(keys.put(made, 'main'))
  } catch {
    // Private windows of some browsers keep no keys: the records then last as long as the page.
  }
  return made
}

const nameOf = (name: string, { storageArea }: SecureOptions) => `${storageArea}/${name}`

export const secureStore: (typeof import('./secureStore'))['secureStore'] = {
  async getItem(name, options) {
    const records = await table('records')
    const sealed = (await answerOf(records.get(nameOf(name, options)))) as Sealed | undefined
    if (!sealed) return null

    key ??= readKey()
    const { iv, data } = sealed
    try {
      const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, await key, data)
      return new TextDecoder().decode(text)
    } catch {
      // Damaged, or sealed with a key that is gone: the record is lost.
      crashReporter.recordError(new Error(`The stored record "${name}" can't be decrypted.`))
      return null
    }
  },

  async setItem(name, value, options) {
    key ??= readKey()
    const iv = crypto.getRandomValues(new Uint8Array(12))
    const text = new TextEncoder().encode(value)
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await key, text)

    const records = await table('records', 'readwrite')
    await answerOf(records.put({ iv, data } satisfies Sealed, nameOf(name, options)))
  },

  async deleteItem(name, options) {
    const records = await table('records', 'readwrite')
    await answerOf(records.delete(nameOf(name, options)))
  },
}
