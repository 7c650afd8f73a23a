import { after, before, test } from 'node:test'
import { chromium } from 'playwright-core'
import type { Browser, BrowserContext, Page } from 'playwright-core'

import { createServer } from '../backend/server'
import type { BuildSettings } from '../src/platform/buildSettings/types'
import { Control } from './Control'
import { findChromium } from './findChromium'
import { serviceSettings } from './serviceSettings'
import { serveBuild } from './staticServer'

const BUILD = new URL('../dist/browser', import.meta.url).pathname
const WRITING_TIME = 500
const READING_TIME = 700
const PHONE = { width: 375, height: 812 }

type Options = {
  settings?: Partial<BuildSettings>
  viewport?: typeof PHONE
  locale?: string
  /** The person has no account yet, and starts at the greeting; others pass it by. */
  isNewcomer?: boolean
  /** The app tells the analytics services of its use. */
  withAnalytics?: boolean
  /** The app makes a mistake on the way, which it is to survive and report. */
  withMistake?: boolean
}

export type Journey = {
  page: Page
  context: BrowserContext
  control: Control
  /** Opens the app in another window of the same browser, as after closing it. */
  reopen: () => Promise<Page>
}

/** Reads what the app said. A button takes a second press only after a moment. */
export const readMessage = (page: Page) => page.waitForTimeout(READING_TIME)

/** Looks at another app and comes back, as a busy app hears of it: the one right after the other. */
export const leaveAndReturn = (page: Page) =>
  page.evaluate(async () => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
      await Promise.resolve()
    }
  })

let browser: Browser
let build: Awaited<ReturnType<typeof serveBuild>>

before(async () => {
  browser = await chromium.launch({ executablePath: findChromium() })
  build = await serveBuild(BUILD)
})

after(async () => {
  await browser.close()
  await build.close()
})

/** Messages are the app's own notices; an exception is a mistake that it survived. */
async function findReportedException(control: Control) {
  const { reports } = await control.told()
  const report = reports.find(({ message, exception }) => !message && exception)
  if (!report) return undefined
  const causes = report.exception!.values.map(({ type, value }) => `${type}: ${value}`)
  return new Error(`The app reported ${causes.join(', ')} ${JSON.stringify(report.tags)}`)
}

/** Takes a person through the app in a browser of its own, with a fresh stand-in behind it. */
export function journey(
  name: string,
  walk: (journey: Journey) => Promise<void>,
  options: Options = {},
) {
  test(name, async () => {
    const backend = createServer()
    const address = await backend.listen({ port: 0, host: 'localhost' })
    const { settings, viewport = PHONE, locale = 'en-GB' } = options
    const { isNewcomer, withAnalytics, withMistake } = options
    const context = await browser.newContext({ viewport, locale, timezoneId: 'Europe/London' })
    context.setDefaultTimeout(10_000)
    await context.addInitScript(
      (given) => {
        globalThis.buildSettings = given
      },
      {
        API_HOST: `${address}/`,
        API_HOST_LOCAL: `${address}/`,
        ...serviceSettings(address, withAnalytics),
        ...settings,
      },
    )
    const errors: Error[] = []
    context.on('weberror', (problem) => errors.push(problem.error()))

    const open = async () => {
      const page = await context.newPage()
      const hasAccount = page.getByRole('link', { name: 'Already have an account', exact: true })
      if (!isNewcomer) await page.addLocatorHandler(hasAccount, (link) => link.click())
      await page.goto(build.address)
      return page
    }
    try {
      const page = await open()
      const reopen = async () => {
        // The app writes its state down once changes have paused.
        await context.pages()[0].waitForTimeout(WRITING_TIME)
        await Promise.all(context.pages().map((old) => old.close()))
        return open()
      }
      const control = new Control(address)
      const failure = await walk({ page, context, control, reopen }).catch((error) => error)
      // What went wrong in the app tells more than what the person then waited for.
      const reported = withMistake ? undefined : await findReportedException(control)
      const mistake = errors[0] ?? reported ?? failure
      if (mistake) throw mistake
    } finally {
      await context.close()
      await backend.close()
    }
  })
}
