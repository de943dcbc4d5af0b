import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { setTimeout as wait } from 'node:timers/promises'
import { createClock } from './clock.ts'
import { Control, type Fault, type LoggedRequest } from './control.ts'
import { Reply, type Handler, type Origins, type Routes, type SandboxRequest } from './http.ts'
import { createReports, reportRoutes } from './reports.ts'
import { routes as gatewayRoutes } from './routes/index.ts'
import { siteRoutes } from './routes/site.ts'
import { vendorRoutes } from './routes/vendor.ts'
import { addressSettings } from './settings.ts'
import { serveApp } from './serveApp.ts'
import { createWorld } from './world.ts'

export type Sandbox = {
  /** The address to open. */
  address: string
  origins: Origins
  /** Build settings with this sandbox's own addresses. */
  settings: Record<string, string>
  /** The requests seen since the start or the last reset. */
  requests: () => LoggedRequest[]
  fail: (fault: Fault) => void
  clearFaults: () => void
  /** Values of the remote configuration, changed while the app runs. */
  setRemoteConfig: (values: Record<string, unknown>) => void
  reports: () => ReturnType<typeof createReports>
  reset: () => void
  stop: () => Promise<void>
}

const mounts = ['/gateway', '/auth-gateway', '/instant-games', '/geolocation']

/** Starts the back ends on the loopback address; port 0 takes any free one. */
export async function startSandbox({ port = 0, appFolder = 'dist/web' } = {}): Promise<Sandbox> {
  const control = new Control()
  let world = createWorld(createClock())
  let reports = createReports()

  const reset = () => {
    world = createWorld(createClock())
    reports = createReports()
    control.reset()
  }

  const listen = async (host: string, at: number, answer: Answer) => {
    const server = createServer((message, response) => {
      respond(message, response, answer).catch((error: unknown) => {
        console.error(error)
        if (!response.headersSent) response.writeHead(500)
        response.end()
      })
    })
    await new Promise<void>((resolve, reject) => {
      server.once('error', reject)
      server.listen(at, '127.0.0.1', resolve)
    })
    return { server, origin: `http://${host}:${(server.address() as AddressInfo).port}` }
  }

  type Answer = (request: SandboxRequest) => unknown

  const respond = async (message: IncomingMessage, response: ServerResponse, answer: Answer) => {
    const request = await readRequest(message, origins)
    allowOrigin(message, response)
    if (message.method === 'OPTIONS') return response.writeHead(204).end()

    const url = message.url ?? '/'
    if (!url.startsWith('/__sandbox')) {
      const { method, path, headers, body } = request
      // Reports arrive whenever the app finds time for them.
      if (!/^\/reports\/(crashes|analytics)/.test(url)) {
        control.log({ method, path, headers, body, url })
      }

      const fault = control.takeFault(method, url)
      if (fault?.delayMs) await wait(fault.delayMs)
      if (fault?.cut) return void message.socket.destroy()
      if (fault?.status) return send(response, new Reply(fault.status, fault.body))
    }

    const result = await answer(request)
    send(response, result instanceof Reply ? result : new Reply(200, result))
  }

  const controlRoutes: Routes = {
    'GET /__sandbox/requests': () => control.requests,
    'POST /__sandbox/faults': ({ body }) => control.addFault(body as Fault),
    'DELETE /__sandbox/faults': () => control.clearFaults(),
    'GET /__sandbox/reports': () => reports,
    'PUT /__sandbox/remote-config': ({ body }) =>
      void Object.assign(reports.remoteConfig, body as object),
    'POST /__sandbox/reset': reset,
  }

  const origins: Origins = { app: '', site: '', vendor: '', games: '' }

  const answerApp: Answer = (request) => {
    const mount = mounts.find((one) => request.path.startsWith(`${one}/`))
    if (mount) {
      const below = { ...request, path: request.path.slice(mount.length) }
      const found = findRoute(gatewayRoutes, below)
      return found ? found.handler({ ...below, params: found.params }, world) : {}
    }

    const own = findRoute([controlRoutes, reportRoutes(() => reports)], request)
    if (own) return own.handler({ ...request, params: own.params }, world)

    // The geolocation client posts to the bare origin.
    return request.method === 'GET' ? serveApp(appFolder, request.path, settings) : {}
  }

  const answerFrom =
    (table: Routes): Answer =>
    (request) => {
      const found = findRoute([table], request)
      return found ? found.handler({ ...request, params: found.params }, world) : {}
    }

  const app = await listen('localhost', port, answerApp)
  const others = await Promise.all([
    listen('127.0.0.1', 0, answerFrom(siteRoutes)),
    listen('127.0.0.1', 0, answerFrom(vendorRoutes)),
    listen('127.0.0.1', 0, answerFrom({})),
  ])
  const [site, vendor, games] = others.map(({ origin }) => origin)
  Object.assign(origins, { app: app.origin, site, vendor, games })
  const settings = addressSettings(origins)

  return {
    address: app.origin,
    origins,
    settings,
    requests: () => control.requests,
    fail: (fault) => control.addFault(fault),
    clearFaults: () => control.clearFaults(),
    setRemoteConfig: (values) => void Object.assign(reports.remoteConfig, values),
    reports: () => reports,
    reset,
    stop: async () => {
      await Promise.all([app, ...others].map(({ server }) => close(server)))
    },
  }
}

function close(server: Server) {
  server.closeAllConnections()
  return new Promise<void>((resolve) => server.close(() => resolve()))
}

function findRoute(tables: Routes[], { method, path }: SandboxRequest) {
  for (const table of tables) {
    for (const [pattern, handler] of Object.entries(table)) {
      const params = matchRoute(pattern, method, path)
      if (params) return { handler: handler as Handler, params }
    }
  }
  return undefined
}

function matchRoute(pattern: string, method: string, path: string) {
  const [verb, route = ''] = pattern.split(' ')
  if (verb !== method) return undefined

  const wanted = route.split('/')
  const given = path.replace(/\/+$/, '').split('/')
  if (wanted.length !== given.length) return undefined

  const params: Record<string, string> = {}
  for (const [index, part] of wanted.entries()) {
    const value = given[index] ?? ''
    if (part.startsWith(':')) params[part.slice(1)] = decodeURIComponent(value)
    else if (part !== value) return undefined
  }
  return params
}

async function readRequest(message: IncomingMessage, origins: Origins): Promise<SandboxRequest> {
  const chunks: Buffer[] = []
  for await (const chunk of message) chunks.push(chunk as Buffer)
  const rawBody = Buffer.concat(chunks)
  const url = new URL(message.url ?? '/', 'http://localhost')

  return {
    method: message.method ?? 'GET',
    path: url.pathname,
    params: {},
    query: url.searchParams,
    headers: message.headers,
    cookies: readCookies(message.headers.cookie),
    body: readBody(rawBody, message.headers['content-type']),
    rawBody,
    origins,
  }
}

function readBody(raw: Buffer, type = '') {
  const text = raw.toString()
  if (!text || !type.includes('json')) return text
  try {
    return JSON.parse(text) as unknown
  } catch {
    return text
  }
}

function readCookies(header = ''): Record<string, string> {
  const pairs = header.split(';').map((pair) => pair.trim().split('='))
  return Object.fromEntries(
    pairs.filter(([name]) => name).map(([name, ...value]) => [name, value.join('=')]),
  )
}

/** Any page may ask, with cookies, whatever headers it announces. */
function allowOrigin(message: IncomingMessage, response: ServerResponse) {
  response.setHeader('Access-Control-Allow-Origin', message.headers.origin ?? '*')
  response.setHeader('Access-Control-Allow-Credentials', 'true')
  response.setHeader('Access-Control-Expose-Headers', 'x-client-id, x-client-id-timestamp')
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, DELETE')
  const asked = message.headers['access-control-request-headers']
  if (asked) response.setHeader('Access-Control-Allow-Headers', asked)
}

function send(response: ServerResponse, { status, body, headers }: Reply) {
  for (const [name, value] of Object.entries(headers)) response.setHeader(name, value)
  if (body === undefined) return void response.writeHead(status).end()

  const bare = typeof body === 'string' || Buffer.isBuffer(body)
  if (!response.hasHeader('content-type')) {
    response.setHeader('content-type', bare ? 'text/plain' : 'application/json')
  }
  response.writeHead(status).end(bare ? body : JSON.stringify(body))
}
