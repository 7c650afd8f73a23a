const { withAppDelegate } = require('expo/config-plugins')

const LAUNCH = /didFinishLaunchingWithOptions[^{]*\{\n/

// The folder in which expo-sqlite keeps the stored state. The mark holds for all that is in it.
const EXCLUSION = `    var databases = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask)[0]
      .appendingPathComponent("SQLite", isDirectory: true)
    var notBackedUp = URLResourceValues()
    notBackedUp.isExcludedFromBackup = true
    try? FileManager.default.createDirectory(at: databases, withIntermediateDirectories: true)
    try? databases.setResourceValues(notBackedUp)

`

function excludeDatabases(appDelegate) {
  if (appDelegate.includes(EXCLUSION)) return appDelegate
  if (!LAUNCH.test(appDelegate)) {
    throw new Error('The AppDelegate has changed: health data would go into the backups of iOS.')
  }
  return appDelegate.replace(LAUNCH, (opening) => opening + EXCLUSION)
}

/** Keeps the stored health data out of the backups of iOS, which has no setting for that. */
module.exports = (config) =>
  withAppDelegate(config, (mod) => {
    mod.modResults.contents = excludeDatabases(mod.modResults.contents)
    return mod
  })
