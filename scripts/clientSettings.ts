import { existsSync, globSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

type Settings = Record<string, string>

/** By these the stores, phones and players tell a client's app from another's. */
export const appKeys = ['APP_NAME', 'APP_ID', 'APP_COLOR'] as const

/** Keys that requests must send. They come from the build's environment, never from the repository. */
const sentKeys = ['SSO_LOGIN_API_KEY', 'GOOGLE_PLACES_API_KEY', 'X_CSRF_TOKEN', 'X_TENANT_KEY']

/** The variables of the environment that a release is made with. */
export const releaseVariables = ['CLIENT', 'BUILD_NUMBER', 'GOOGLE_MAPS_API_KEY', ...sentKeys]

/** All that change what is built. */
export const buildVariables = [...releaseVariables, 'BUILD_SETTINGS']

/** A build can be read by everyone, and no request sends these: they stay out of it. */
const secrets = [
  'CLIENT_SECRET',
  'TWITTER_CONSUMER_SECRET',
  'RIZU_API_KEY',
  'EXPONEA_PROJECT_TOKEN',
  'EXPONEA_AUTH_TOKEN',
]

/** Settings without which the app can't be made, or can't even open. */
const needed = [...appKeys, 'APP_CLIENT_NAME', 'SHARED_PREFERENCES', 'KEY_CHAIN_SERVICE']
/** Addresses that are needed, too. The sandbox tells its own when it starts. */
const neededAddresses = ['BASE_URL', 'AUTH_URL', 'VESK_BASE_URL']

const jsonTexts = [
  'WEBVIEW_HEADERS_ANDROID',
  'WEBVIEW_HEADERS_IOS',
  'NOTIFICATION_ACCOUNT_TYPES_IDS',
]

/** What a client's build sets: a text for each key. A mistake in the client's file ends the build. */
export function readClientSettings(root: string, client: string) {
  const file = join(root, 'clients', `${client}.json`)
  if (!existsSync(file)) throw new Error(`CLIENT names "${client}", but there is no ${file}.`)

  const settings: Settings = {
    ...readTexts(readFileSync(file, 'utf8')),
    // The development server is handed the sandbox's addresses.
    ...readTexts(process.env.BUILD_SETTINGS ?? '{}'),
  }
  for (const name of sentKeys) {
    const value = process.env[name]
    if (value) settings[name] = value
  }

  const isSandbox = client === 'sandbox'
  const missing = [...needed, ...(isSandbox ? [] : neededAddresses)].filter((key) => !settings[key])
  const problems = [
    ...missing.map((key) => `${key} is missing`),
    ...listUnknown(root, settings).map((key) => `the app knows no ${key}`),
    ...jsonTexts.filter((key) => !isJson(settings[key])).map((key) => `${key} is no JSON`),
    ...(isColor(settings.APP_COLOR) ? [] : ['APP_COLOR is no colour as #1B3E6F']),
    ...listUnused(root, client).map((file) => `the app has no picture ${file}`),
  ]
  if (problems.length) throw new Error(`${file}: ${problems.join(', ')}.`)

  for (const name of secrets) delete settings[name]
  return settings as Settings & Record<(typeof appKeys)[number], string>
}

/** Numbers and switches may stand without quotes. */
function readTexts(json: string): Settings {
  return Object.fromEntries(
    Object.entries(JSON.parse(json) as Record<string, unknown>).map(([key, value]) => [
      key,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  )
}

/** A key that stands nowhere in the sources is misspelt. */
function listUnknown(root: string, settings: Settings) {
  const sources = globSync('src/**/*.{ts,tsx}', { cwd: root }).filter(
    (path) => !/\.test\./.test(path),
  )
  const words = new Set<string>([
    ...appKeys,
    ...sources.flatMap(
      (path) => readFileSync(join(root, path), 'utf8').match(/\b[A-Z][A-Z\d_]+\b/g) ?? [],
    ),
  ])
  return Object.keys(settings).filter((key) => !words.has(key))
}

/** A picture of the client's own takes the place of the one with the same name. */
const listUnused = (root: string, client: string) =>
  globSync('**/*.png', { cwd: join(root, 'clients', client) }).filter(
    (file) => !existsSync(join(root, 'assets', file)),
  )

const isColor = (text = '') => /^(#[\da-f]{6})?$/i.test(text)

function isJson(text = '{}') {
  try {
    JSON.parse(text || '{}')
    return true
  } catch {
    return false
  }
}
