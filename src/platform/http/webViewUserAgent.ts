import Constants from 'expo-constants'
import { TurboModuleRegistry, type TurboModule } from 'react-native'

interface DeviceModule extends TurboModule {
  getUserAgent: () => Promise<string>
}

// Absent from builds without react-native-device-info. What Android then answers is the system's own
// name, which sites don't take for a browser's.
const native = TurboModuleRegistry.get<DeviceModule>('RNDeviceInfo')

/** What the web views of this device call themselves. */
export async function webViewUserAgent(): Promise<string> {
  return (await (native?.getUserAgent() ?? Constants.getWebViewUserAgentAsync())) ?? ''
}
