import Constants from 'expo-constants'

/** The settings of the client that this build was made for: variable name to text. */
export const buildSettings = { ...Constants.expoConfig?.extra?.settings } as Record<
  string,
  string | undefined
>
