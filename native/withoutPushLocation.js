const { AndroidConfig, withPodfile } = require('expo/config-plugins')

const inGradle = AndroidConfig.BuildProperties.createBuildGradlePropsConfigPlugin([
  { propName: 'onesignal.disableLocation', propValueGetter: () => 'true' },
])

const inPodfile = (mod) => {
  mod.modResults.contents = `ENV['ONESIGNAL_DISABLE_LOCATION'] = 'true'\n${mod.modResults.contents}`
  return mod
}

/**
 * Leaves out the part of the push service's library that finds out where the user is. The library
 * is linked without a key too, and the App Store refuses that part in an app that gives no reason.
 */
module.exports = (config) => withPodfile(inGradle(config), inPodfile)
