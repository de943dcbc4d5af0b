import { spawn } from 'node:child_process'
import { startSandbox } from '../sandbox/server.ts'

const sandbox = await startSandbox()
const expo = spawn('node_modules/.bin/expo', ['start', '--web'], {
  stdio: 'inherit',
  env: {
    ...process.env,
    BUILD_SETTINGS: JSON.stringify(sandbox.settings),
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
  },
})
process.once('SIGINT', () => expo.kill('SIGINT'))
expo.once('close', () => void sandbox.stop())
