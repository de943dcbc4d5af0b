module.exports = (api) => {
  api.cache(true)
  return {
    presets: ['babel-preset-expo'],
    // Bundles only the components of React Native Paper that are used.
    env: { production: { plugins: ['react-native-paper/babel'] } },
  }
}
