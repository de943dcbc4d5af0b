import { startSandbox, type Sandbox } from '../../sandbox/server.ts'
import { buildSettings } from '../platform/buildSettings'

/** Starts a sandbox for the tests of this file; each test finds it in its start state. */
export function withSandbox(): Sandbox {
  const sandbox = {} as Sandbox

  beforeAll(async () => {
    Object.assign(sandbox, await startSandbox())
    Object.assign(buildSettings, sandbox.settings)
  })
  beforeEach(() => sandbox.reset())
  afterAll(() => sandbox.stop())

  return sandbox
}
