import { spawnSync } from 'node:child_process'

import { bundledChromium } from './bundledChromium'

const installed = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
]

const runs = (program: string) => spawnSync(program, ['--version']).status === 0

/** The program in the setting CHROMIUM, else the bundled one where it runs, else an installed one. */
export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  const bundled = process.platform === 'linux' ? [bundledChromium()] : []
  const found = [...bundled, ...installed].find(runs)
  if (!found) {
    throw new Error(
      'The journeys need Chromium, and the one that comes with the packages does not run here. Install another, or name the program in the environment variable CHROMIUM.',
    )
  }
  return found
}
