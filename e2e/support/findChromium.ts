import { accessSync, constants } from 'node:fs'
import { delimiter, join } from 'node:path'

// The headless shell comes first: it draws no window of its own around each journey.
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
]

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
  const candidates = names.flatMap((name) => folders.map((folder: string) => join(folder, name)))
  const found = process.env.CHROMIUM ?? candidates.find(isProgram)
  if (!found) {
    throw new Error(
      'The journeys need Chromium. Install it (on Debian: apt-get install chromium-headless-shell), or name the program in the environment variable CHROMIUM.',
    )
  }
  return found
}
