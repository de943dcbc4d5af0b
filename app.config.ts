import type { ExpoConfig } from 'expo/config'
import moment from 'moment-timezone/moment-timezone-utils'
import { readClientSettings } from './scripts/clientSettings.ts'

const client = process.env.CLIENT ?? 'sandbox'

/** The rules of the zone in which the client shows its dates: those of all zones are large. */
function packTimeZones({ LOTTERY_TIME_ZONE: name }: Record<string, string>) {
  if (!name) return []
  const zone = moment.tz.zone(name)
  if (!zone) throw new Error(`LOTTERY_TIME_ZONE of "${client}" names no time zone: ${name}`)
  return [moment.tz.pack(zone)]
}

/** The pictures of the menu that opens from the app's icon, by the names that the app gives them. */
function shortcutIcons() {
  const file = (name: string) => `./assets/shortcuts/${name}.png`
  const icons = ['scanticket', 'retailer', 'winning', 'playnow'].map((name) => ({
    name,
    ios: { '1x': file(name), '2x': file(`${name}@2x`), '3x': file(`${name}@3x`) },
    android: { foregroundImage: file(`${name}-android`), backgroundColor: '#1B3E6F' },
  }))
  return {
    iosIcons: Object.fromEntries(icons.map(({ name, ios }) => [name, ios])),
    androidIcons: Object.fromEntries(icons.map(({ name, android }) => [name, android])),
  }
}

const settings = readClientSettings(__dirname, client)

const config: ExpoConfig = {
  name: 'QV Lottery Mobile App',
  slug: 'qv-lottery-mobile-app',
  version: '1.0.0',
  orientation: 'portrait',
  icon: './assets/icon.png',
  platforms: ['ios', 'android', 'web'],
  ios: {
    bundleIdentifier: 'com.orvale.lottery',
    supportsTablet: true,
    infoPlist: {
      NSUserTrackingUsageDescription:
        'Your choice tells us whether an advertisement brought you to this app.',
      NSPhotoLibraryAddUsageDescription: 'Pictures that you save are added to your photos.',
      // Pages turn dates and telephone numbers into links, which offer to keep them.
      NSCalendarsUsageDescription: 'Dates that you keep are added to your calendar.',
      NSContactsUsageDescription: 'Telephone numbers that you keep are added to your contacts.',
      // Apps that are offered an address.
      LSApplicationQueriesSchemes: ['maps'],
    },
  },
  android: {
    package: 'com.orvale.lottery',
    // The key of the stored records stays on the phone: nobody could read them on the next one.
    allowBackup: false,
    adaptiveIcon: {
      foregroundImage: './assets/icon-foreground.png',
      monochromeImage: './assets/icon-foreground.png',
      backgroundColor: '#1B3E6F',
    },
    // Asked for by the template and by packages, and needed by nothing in the app.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.RECORD_AUDIO',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  plugins: [
    'expo-font',
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-camera',
      {
        cameraPermission:
          'The camera reads the codes on your tickets and takes the photos that you send.',
        // Pages that take a document offer to film it.
        microphonePermission: 'The microphone records the sound of videos that you send.',
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission:
          'Your location shows the stores near you. Some games ask where you play.',
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    ['expo-image-picker', { photosPermission: 'You choose which of your photos you send.' }],
    ['react-native-maps', { androidGoogleMapsApiKey: process.env.GOOGLE_MAPS_API_KEY }],
    ['./scripts/withAppsFor.cjs', ['geo']],
    [
      'expo-splash-screen',
      { image: './assets/splash.png', imageWidth: 160, backgroundColor: '#FFFFFF' },
    ],
    ['expo-quick-actions', shortcutIcons()],
    './scripts/withPackagedPages.cjs',
    './scripts/withLightTheme.cjs',
  ],
  extra: {
    client,
    settings,
    timeZones: packTimeZones(settings),
    hasMapsKey: Boolean(process.env.GOOGLE_MAPS_API_KEY),
  },
}

export default config
