const { withAppDelegate } = require('expo/config-plugins')

const LAUNCH = /didFinishLaunchingWithOptions[^{]*\{\n/

/** Makes a plugin that runs Swift code when iOS launches the app; without it, the warning comes true. */
module.exports = (code, warning) => {
  function insert(appDelegate) {
    if (appDelegate.includes(code)) return appDelegate
    if (!LAUNCH.test(appDelegate)) throw new Error(`The AppDelegate has changed: ${warning}`)
    return appDelegate.replace(LAUNCH, (opening) => opening + code)
  }
  return (config) =>
    withAppDelegate(config, (mod) => {
      mod.modResults.contents = insert(mod.modResults.contents)
      return mod
    })
}
