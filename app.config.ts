import { existsSync, readFileSync } from 'node:fs'
import type { ExpoConfig } from 'expo/config'

const client = process.env.CLIENT ?? 'sandbox'

/** Keys that requests must send. They come from the build's environment, never from the repository. */
const secrets = ['SSO_LOGIN_API_KEY', 'GOOGLE_PLACES_API_KEY', 'X_CSRF_TOKEN', 'X_TENANT_KEY']

function readSettings() {
  const file = `${__dirname}/clients/${client}.json`
  if (!existsSync(file)) throw new Error(`CLIENT names "${client}", but there is no ${file}.`)

  const settings = JSON.parse(readFileSync(file, 'utf8')) as Record<string, string>
  for (const name of secrets) {
    const value = process.env[name]
    if (value) settings[name] = value
  }
  // The development server is handed the sandbox's addresses.
  return { ...settings, ...(JSON.parse(process.env.BUILD_SETTINGS ?? '{}') as object) }
}

const config: ExpoConfig = {
  name: 'QV Lottery Mobile App',
  slug: 'qv-lottery-mobile-app',
  version: '1.0.0',
  orientation: 'portrait',
  icon: './assets/icon.png',
  platforms: ['ios', 'android', 'web'],
  ios: { bundleIdentifier: 'com.orvale.lottery', supportsTablet: true },
  android: {
    package: 'com.orvale.lottery',
    adaptiveIcon: {
      foregroundImage: './assets/icon-foreground.png',
      monochromeImage: './assets/icon-foreground.png',
      backgroundColor: '#1B3E6F',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  plugins: [
    'expo-font',
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-splash-screen',
      { image: './assets/splash.png', imageWidth: 160, backgroundColor: '#FFFFFF' },
    ],
  ],
  extra: { client, settings: readSettings() },
}

export default config
