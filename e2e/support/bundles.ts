import { readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'

const SCRIPTS = '_expo/static/js/web'

/** The scripts of an exported browser build, the largest first. */
export function findBundles(folder: string) {
  const scripts = join(folder, SCRIPTS)
  return readdirSync(scripts)
    .map((name) => ({ name, path: join(scripts, name), bytes: statSync(join(scripts, name)).size }))
    .sort((one, other) => other.bytes - one.bytes)
}
