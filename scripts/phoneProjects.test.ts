import { globSync, readFileSync } from 'node:fs'
import { runTool } from './runTool.ts'

type Attributes = { $: Record<string, string> }

type Projects = {
  ios: { infoPlist: Record<string, unknown> }
  android: {
    manifest: {
      manifest: {
        'uses-permission': Attributes[]
        'uses-feature': Attributes[]
        queries: { intent: { data: Attributes[] }[] }[]
        application: (Attributes & { 'meta-data': Attributes[] })[]
      }
    }
    styles: { resources: { style: Attributes[] } }
  }
}

let projects: Projects
let android: { package: string; versionCode: number }

beforeAll(async () => {
  const { output } = await runTool(['expo', 'config', '--type', 'introspect', '--json'], {
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    GOOGLE_MAPS_API_KEY: 'key-of-the-maps',
    BUILD_NUMBER: '7',
    BUILD_SETTINGS: JSON.stringify({ APP_NAME: 'Second Lottery', APP_ID: 'com.second.lottery' }),
  })
  const config = JSON.parse(output.slice(output.indexOf('{')))
  projects = config._internal.modResults
  android = config.android
}, 60_000)

test('each client has an app of its own, and each build its number', () => {
  expect(projects.ios.infoPlist).toMatchObject({
    CFBundleDisplayName: 'Second Lottery',
    CFBundleURLTypes: [{ CFBundleURLSchemes: ['com.second.lottery'] }],
    CFBundleVersion: '7',
  })
  expect(android).toMatchObject({ package: 'com.second.lottery', versionCode: 7 })
})

const short = (permission: string) => permission.replace('android.permission.', '')
const nameOf = ({ $ }: Attributes) => short($['android:name']!)

// Without the text, iOS ends the app when it should ask.
test('iOS has a text of our own for whatever it asks, and asks for nothing else', () => {
  const texts = Object.entries(projects.ios.infoPlist).filter(([key]) => /Usage/.test(key))

  expect(texts.map(([key]) => key).toSorted()).toEqual([
    'NSCalendarsUsageDescription',
    'NSCameraUsageDescription',
    'NSContactsUsageDescription',
    'NSLocationWhenInUseUsageDescription',
    'NSMicrophoneUsageDescription',
    'NSPhotoLibraryAddUsageDescription',
    'NSPhotoLibraryUsageDescription',
    'NSUserTrackingUsageDescription',
  ])
  expect(texts.filter(([, text]) => /PRODUCT_NAME/.test(String(text)))).toEqual([])
})

test('Android asks for what the app needs, whatever its packages would like', () => {
  const own = projects.android.manifest.manifest['uses-permission']
  const removed = own.filter(({ $ }) => $['tools:node'] === 'remove').map(nameOf)
  const ofPackages = globSync('node_modules/{*,@*/*}/android/src/main/AndroidManifest.xml')
    .map((file) => readFileSync(file, 'utf8'))
    .flatMap((text) => [...text.matchAll(/<uses-permission[^>]*?android:name="([^"]+)"/g)])
    .map(([, name]) => short(name!))

  const asked = new Set([...own.map(nameOf), ...ofPackages]).difference(new Set(removed))
  expect([...asked].toSorted()).toEqual([
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'ACCESS_NETWORK_STATE',
    'ACCESS_WIFI_STATE',
    'CAMERA',
    'INTERNET',
    'VIBRATE',
  ])
})

test('a device without a camera is offered the app', () => {
  const features = projects.android.manifest.manifest['uses-feature']
  expect(features.map(({ $ }) => [$['android:name'], $['android:required']])).toContainEqual([
    'android.hardware.camera',
    'false',
  ])
})

test("Android copies no records to another phone, and knows the maps' key", () => {
  const [application] = projects.android.manifest.manifest.application
  expect(application!.$['android:allowBackup']).toBe('false')
  expect(application!['meta-data']).toContainEqual({
    $: { 'android:name': 'com.google.android.geo.API_KEY', 'android:value': 'key-of-the-maps' },
  })
})

test('both systems tell whether an app shows a place on a map', () => {
  const asked = projects.android.manifest.manifest.queries.flatMap(({ intent }) => intent)
  expect(asked.flatMap(({ data }) => data.map(({ $ }) => $['android:scheme']))).toContain('geo')
  expect(projects.ios.infoPlist.LSApplicationQueriesSchemes).toEqual(['maps'])
})

test("Android's dialogs stay light in dark mode", () => {
  const themes = projects.android.styles.resources.style.map(({ $ }) => $)
  expect(themes).toContainEqual({
    name: 'AppTheme',
    parent: 'Theme.AppCompat.Light.NoActionBar',
  })
})

test('a shortcut that starts the app on an iPhone is kept until the app asks for it', () => {
  const code = readFileSync('node_modules/expo-quick-actions/ios/AppDelegate.swift', 'utf8')
  const [, taken] = code.split('performActionFor')
  expect(taken).toContain('initialAction = shortcutItem')
})
