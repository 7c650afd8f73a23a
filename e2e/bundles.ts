import { readFileSync, readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'

const SCRIPTS = '_expo/static/js/web'

/** The scripts of an exported browser build, the largest first. */
export function findBundles(folder: string) {
  const scripts = join(folder, SCRIPTS)
  const page = readFileSync(join(folder, 'index.html'), 'utf8')
  return readdirSync(scripts)
    .map((name) => ({
      name,
      bytes: statSync(join(scripts, name)).size,
      isLoadedAtStart: page.includes(name),
    }))
    .sort((one, other) => other.bytes - one.bytes)
}
