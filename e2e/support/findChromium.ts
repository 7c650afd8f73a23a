import { accessSync, constants } from 'node:fs'
import { delimiter, join } from 'node:path'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

function isProgram(path: string) {
  try {
    accessSync(path, constants.X_OK)
    return true
  } catch {
    return false
  }
}

/** The Chromium of this machine: the one in the setting CHROMIUM, else the first on the path. */
export function findChromium() {
  const folders = (process.env.PATH ?? '').split(delimiter)
  const candidates = folders.flatMap((folder: string) => names.map((name) => join(folder, name)))
  const found = process.env.CHROMIUM ?? candidates.find(isProgram)
  if (!found) {
    throw new Error(
      'The journeys need Chromium. Install it (on Debian: apt-get install chromium), or name the program in the environment variable CHROMIUM.',
    )
  }
  return found
}
