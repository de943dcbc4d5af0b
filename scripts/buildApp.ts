import { spawn } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

export type AppPlatform = 'web' | 'android' | 'ios'

const sources = [
  'src',
  'assets',
  'public',
  'clients',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'index.ts',
  'package-lock.json',
]

/** Bundles the app into `dist/<platform>`, unless the bundle there was made from the same files. */
export async function buildApp(platform: AppPlatform): Promise<void> {
  const folder = join('dist', platform)
  const stamp = join(folder, '.made-from')
  const now = fingerprint()
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === now) return

  await runExpo(['export', '--platform', platform, '--output-dir', folder])
  writeFileSync(stamp, now)
}

/** Runs an Expo command without its network look-ups; rejects with what it printed. */
export function runExpo(args: string[]): Promise<void> {
  return new Promise((resolve, reject) => {
    const child = spawn('node_modules/.bin/expo', args, {
      env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    })
    let output = ''
    child.stdout.on('data', (text) => (output += text))
    child.stderr.on('data', (text) => (output += text))
    child.on('error', reject)
    child.on('close', (code) => (code === 0 ? resolve() : reject(new Error(output))))
  })
}

function fingerprint() {
  const hash = createHash('sha256').update(JSON.stringify(buildVariables()))
  for (const source of sources) addFile(source)
  return hash.digest('hex')

  function addFile(path: string) {
    if (!existsSync(path)) return
    const { isDirectory, mtimeMs, size } = describe(path)
    if (isDirectory)
      readdirSync(path)
        .sort()
        .forEach((name) => addFile(join(path, name)))
    else if (!path.includes('.test.')) hash.update(`${path} ${mtimeMs} ${size}\n`)
  }
}

function describe(path: string) {
  const stats = statSync(path)
  return { isDirectory: stats.isDirectory(), mtimeMs: stats.mtimeMs, size: stats.size }
}

function buildVariables() {
  const { CLIENT, SSO_LOGIN_API_KEY, GOOGLE_PLACES_API_KEY, X_CSRF_TOKEN } = process.env
  return { CLIENT, SSO_LOGIN_API_KEY, GOOGLE_PLACES_API_KEY, X_CSRF_TOKEN }
}

if (import.meta.main) {
  const platforms = process.argv.slice(2) as AppPlatform[]
  for (const platform of platforms) {
    await buildApp(platform)
    console.log(`dist/${platform}`)
  }
}
