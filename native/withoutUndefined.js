const { withXcodeProject } = require('expo/config-plugins')

/** Keeps the word "undefined" out of the Xcode project, where it would be the team that signs. */
module.exports = (config) =>
  withXcodeProject(config, (mod) => {
    mod.modResults.hash = JSON.parse(JSON.stringify(mod.modResults.hash))
    return mod
  })
