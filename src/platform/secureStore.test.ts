import { secureStore } from './secureStore'

const options = { storageArea: 'area', keychainService: 'service' }

function readTable(name: string): Promise<unknown[]> {
  return new Promise((resolve, reject) => {
    const opening = indexedDB.open('secure-store')
    opening.onerror = () => reject(opening.error)
    opening.onsuccess = () => {
      const request = opening.result.transaction(name).objectStore(name).getAll()
      request.onsuccess = () => resolve(request.result)
    }
  })
}

function afterReload() {
  let reloaded = secureStore
  jest.isolateModules(() => {
    reloaded = jest.requireActual<typeof import('./secureStore')>('./secureStore').secureStore
  })
  return reloaded
}

test('records outlive the page, apart by their area, until they are deleted', async () => {
  await secureStore.setItem('token', 'mine 🎉', options)
  await secureStore.setItem('token', 'other', { ...options, storageArea: 'elsewhere' })
  expect(await afterReload().getItem('token', options)).toBe('mine 🎉')

  await secureStore.deleteItem('token', options)
  expect(await afterReload().getItem('token', options)).toBeNull()
})

test('what lies in the browser is sealed, and its key cannot be read', async () => {
  await secureStore.setItem('token', 'a secret', options)

  const records = (await readTable('records')) as { data: ArrayBuffer }[]
  expect(records).not.toHaveLength(0)
  for (const { data } of records) {
    expect(Buffer.from(data).toString()).not.toContain('secret')
  }
  const [key] = (await readTable('keys')) as CryptoKey[]
  await expect(crypto.subtle.exportKey('raw', key!)).rejects.toThrow()
})
