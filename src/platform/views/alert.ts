import { Alert } from 'react-native'

export type { AlertButton, AlertOptions } from 'react-native'

/** The system's own dialog: title, message, buttons, options. */
export const showAlert: typeof Alert.alert = (...content) => Alert.alert(...content)
