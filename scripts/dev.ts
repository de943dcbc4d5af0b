import { spawn } from 'node:child_process'
import { startSandbox } from '../sandbox/server.ts'

const sandbox = await startSandbox()
console.log(`The sandbox answers at ${sandbox.address}`)

const expo = spawn('node_modules/.bin/expo', ['start', '--web'], {
  stdio: 'inherit',
  env: {
    ...process.env,
    BUILD_SETTINGS: JSON.stringify(sandbox.settings),
    // Without this, a machine that sets it gets no fast refresh.
    CI: '0',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
  },
})
process.on('SIGINT', () => expo.kill('SIGINT'))
process.on('SIGTERM', () => expo.kill('SIGTERM'))
expo.once('close', (code) => {
  process.exitCode = code ?? 0
  void sandbox.stop()
})
