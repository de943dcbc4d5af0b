import { Linking } from 'react-native'

/** Opens the app's page of the system's settings; absent where there is none. */
export const openAppSettings: (() => Promise<void>) | undefined = () => Linking.openSettings()
