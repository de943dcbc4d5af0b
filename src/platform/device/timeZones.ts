import Constants from 'expo-constants'

/** The rules of the time zones that this build shows dates in, as the date library packs them. */
export const timeZones: string[] = Constants.expoConfig?.extra?.timeZones ?? []
