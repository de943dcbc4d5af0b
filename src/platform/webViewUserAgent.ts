import Constants from 'expo-constants'

/** What the web views of this device call themselves. */
export const webViewUserAgent = async () => (await Constants.getWebViewUserAgentAsync()) ?? ''
