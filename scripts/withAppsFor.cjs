const { withAndroidManifest } = require('expo/config-plugins')

/** Lets Android tell the app whether another app opens URLs with these schemes. */
module.exports = (config, schemes) =>
  withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults
    const [first, ...others] = manifest.queries ?? []
    const intents = schemes.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }))
    manifest.queries = [{ ...first, intent: [...(first?.intent ?? []), ...intents] }, ...others]
    return project
  })
