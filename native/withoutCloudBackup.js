const atLaunch = require('./atLaunch')

// The folder in which expo-sqlite keeps the stored state. The mark holds for all that is in it.
const EXCLUSION = `    var databases = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask)[0]
      .appendingPathComponent("SQLite", isDirectory: true)
    var notBackedUp = URLResourceValues()
    notBackedUp.isExcludedFromBackup = true
    try? FileManager.default.createDirectory(at: databases, withIntermediateDirectories: true)
    try? databases.setResourceValues(notBackedUp)

`

/** Keeps the stored health data out of the backups of iOS, which has no setting for that. */
module.exports = atLaunch(EXCLUSION, 'health data would go into the backups of iOS.')
