module.exports = (api) => {
  api.cache(true)
  return {
    presets: ['babel-preset-expo'],
    // Bundles only the toolkit's components that are used.
    env: { production: { plugins: ['react-native-paper/babel'] } },
  }
}
