import { readdirSync, readFileSync } from 'node:fs'
import { basename, join } from 'node:path'
import type { BrowserContext, Page } from 'playwright-core'

import { onEachModule } from './modules'

// The keys of a JSON file are no exports.
const EXPORTS =
  'evaluatedModules.map(({ exports }) => exports?.__esModule ? Object.keys(exports) : [])'

const REGISTER = /navigators\/|Navigator\.tsx$|modalsScheme\.ts$/
const REGISTERED = /(?:require\('[^']+'\)\s*\.|component=\{)(\w+)/g
const ROOM_OF_SCREENS = /\/(screens|modals)\/[A-Z]\w+\.tsx$/

/** The components that a navigator or the modal queue can show, and the views beside them. */
function screenNames() {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  const registered = files
    .filter((file) => REGISTER.test(file))
    .flatMap((file) => [...readFileSync(join('src', file), 'utf8').matchAll(REGISTERED)])
    .map(([, name]) => name)
  const views = files.filter((file) => ROOM_OF_SCREENS.test(file))
  const names = [...registered, ...views.map((file) => basename(file, '.tsx'))]
  return new Set(names.filter((name) => !name.endsWith('Navigator')))
}

/** Notes the modules that run, from the next opening of the app on. */
export async function watchModules(phone: Page | BrowserContext) {
  await phone.addInitScript('globalThis.evaluatedModules = []')
  await onEachModule(phone, 'evaluatedModules.push(module)')
}

/** How many modules have run, and the screens and modals among them. */
export async function evaluatedOn(page: Page) {
  const modules = await page.evaluate<string[][]>(EXPORTS)
  const exported = new Set(modules.flat())
  return {
    count: modules.length,
    screens: [...screenNames()].filter((name) => exported.has(name)).sort(),
  }
}
