import Constants from 'expo-constants'

// The sandbox writes its own URLs into the page that it serves.
const { __BUILD_SETTINGS__: fromPage } = globalThis as { __BUILD_SETTINGS__?: object }

export const buildSettings = { ...Constants.expoConfig?.extra?.settings, ...fromPage } as Record<
  string,
  string | undefined
>
