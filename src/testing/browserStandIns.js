// What jsdom lacks of a browser, and what it hides of Node.js.
const { TextDecoder, TextEncoder } = require('node:util')
const { webcrypto } = require('node:crypto')

Object.assign(globalThis, { TextDecoder, TextEncoder })
Object.defineProperty(globalThis, 'crypto', { value: webcrypto, configurable: true })
globalThis.structuredClone ??= (value) => require('node:v8').deserialize(require('node:v8').serialize(value))
globalThis.setImmediate ??= require('node:timers').setImmediate
globalThis.clearImmediate ??= require('node:timers').clearImmediate

globalThis.matchMedia ??= () => ({
  matches: false,
  addListener() {},
  removeListener() {},
  addEventListener() {},
  removeEventListener() {},
})
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
}

require('fake-indexeddb/auto')
