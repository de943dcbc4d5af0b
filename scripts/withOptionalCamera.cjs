const { withAndroidManifest } = require('expo/config-plugins')

/** Google's store hides an app that uses the camera from devices without one, unless it is told. */
module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults
    const optional = ['android.hardware.camera', 'android.hardware.camera.autofocus']
    manifest['uses-feature'] = optional.map((name) => ({
      $: { 'android:name': name, 'android:required': 'false' },
    }))
    return project
  })
