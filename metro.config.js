const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')
const { join } = require('node:path')

const config = getDefaultConfig(__dirname)

// Gestures and the drawer animate without these libraries in the browser, where they would make up
// a quarter of the bundle.
const phoneOnly = ['react-native-reanimated', 'react-native-worklets']

config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && phoneOnly.includes(name)
    ? { type: 'sourceFile', filePath: join(__dirname, 'src/platform/phoneOnly.js') }
    : context.resolveRequest(context, name, platform)

// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
})

// The client's settings end up in the bundle: other settings must not find it in the cache.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp.extra)

module.exports = config
