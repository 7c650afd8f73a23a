import { execFileSync } from 'node:child_process'
import { existsSync, mkdtempSync, renameSync, rmSync } from 'node:fs'
import { join, resolve } from 'node:path'

// A new version of the package takes the folder with it.
const UNPACKED = resolve('node_modules/@sparticuz/chromium/unpacked')
const UNPACK = "import chromium from '@sparticuz/chromium'; await chromium.executablePath()"

/** The Chromium that comes with the packages, unpacked at its first use. */
export function bundledChromium() {
  if (!existsSync(UNPACKED)) {
    // The package unpacks into the folder for temporary files, where others may have put theirs.
    const folder = mkdtempSync(`${UNPACKED}-`)
    const env = { ...process.env, TMPDIR: folder }
    execFileSync(process.execPath, ['--input-type=module', '--eval', UNPACK], { env })
    try {
      renameSync(folder, UNPACKED)
    } catch {
      // Another journey was quicker.
      rmSync(folder, { recursive: true })
    }
  }
  return join(UNPACKED, 'chromium')
}
