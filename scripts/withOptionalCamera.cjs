const { withAndroidManifest } = require('expo/config-plugins')

/** Makes the camera optional. Otherwise, Google's store hides the app from devices without one. */
module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults
    const features = ['android.hardware.camera', 'android.hardware.camera.autofocus']
    manifest['uses-feature'] = features.map((name) => ({
      $: { 'android:name': name, 'android:required': 'false' },
    }))
    return project
  })
