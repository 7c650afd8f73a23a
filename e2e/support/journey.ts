import { after, before, test } from 'node:test'
import { fileURLToPath } from 'node:url'
import { chromium } from 'playwright-core'
import type { Browser, BrowserContext, Page } from 'playwright-core'

import { MINUTE } from '@/core/time/durations'
import type { BuildSettings } from '@/platform/buildSettings/types'
import { patients } from '@backend/accounts/patients'
import { createServer } from '@backend/server'
import { Clock } from './Clock'
import { Control } from './Control'
import { findChromium } from './findChromium'
import { HOLD_HASTY_PRESSES } from './hastyPresses'
import { serviceSettings } from './serviceSettings'
import { leaveSession } from './signedInPhone'
import type { StoredFields } from './signedInPhone'
import { serveBuild } from './staticServer'

const BUILD = fileURLToPath(new URL('../../dist/browser', import.meta.url))
const WRITING_TIME = 500
const READING_TIME = 700
const PATIENCE = 20_000
const PHONE = { width: 375, height: 812 }
const A_WEDNESDAY_IN_SUMMER = '2026-06-17T10:00+01:00'

export type JourneyOptions = {
  /** The app opens signed in: as one of the stand-in's patients. */
  signedInAs?: keyof typeof patients
  /** What that patient's phone holds besides the session. */
  stored?: StoredFields
  /** The moment at which the journey begins, with its offset: "2026-10-25T00:30+01:00". */
  startsAt?: string
  /** The phone's zone. */
  zone?: string
  /** The zone of the patients' accounts, when the phone has left it. */
  homeZone?: string
  /** Steers the stand-in before the app opens. */
  prepare?: (control: Control) => Promise<unknown>
  settings?: Partial<BuildSettings>
  viewport?: typeof PHONE
  locale?: string
  /** The screen can be touched. */
  hasTouch?: boolean
  /** Presses don't wait until the app takes them. */
  isImpatient?: boolean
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
  clock: Clock
  /** Opens the app in another window of the same browser, as after closing it. */
  reopen: (path?: string) => Promise<Page>
}

/** Reads what the app said. A button takes a second press only after a moment. */
export const readMessage = (page: Page) => page.waitForTimeout(READING_TIME)

const tellVisibility = (page: Page, ...values: DocumentVisibilityState[]) =>
  page.evaluate(async (states) => {
    for (const value of states) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
      await Promise.resolve()
    }
  }, values)

export const leaveApp = (page: Page) => tellVisibility(page, 'hidden')
export const returnToApp = (page: Page) => tellVisibility(page, 'visible')

/** Looks at another app and comes back, as a busy app hears of it: the one right after the other. */
export const leaveAndReturn = (page: Page) => tellVisibility(page, 'hidden', 'visible')

/** Looks at other apps for so many minutes. */
export async function stayAway(page: Page, clock: Clock, minutes: number) {
  await leaveApp(page)
  await clock.advance(minutes * MINUTE)
  await returnToApp(page)
}

const LAUNCHES = 3

let browser: Browser | undefined
let build: Awaited<ReturnType<typeof serveBuild>>

/** A busy machine's Chromium crashes now and then, mostly as it starts. Then another one takes over. */
async function getBrowser(launches = LAUNCHES): Promise<Browser> {
  if (browser?.isConnected()) return browser
  try {
    browser = await chromium.launch({ executablePath: findChromium() })
    return browser
  } catch (error) {
    if (launches === 1) throw error
    return getBrowser(launches - 1)
  }
}

before(async () => {
  build = await serveBuild(BUILD)
})

after(async () => {
  await browser?.close()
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

async function preparePhone(backend: string, control: Control, options: JourneyOptions) {
  const { settings, viewport = PHONE, locale = 'en-GB', hasTouch, zone, withAnalytics } = options
  const phone = { viewport, locale, hasTouch, timezoneId: zone }
  const context = await (await getBrowser()).newContext(phone)
  context.setDefaultTimeout(PATIENCE)
  await context.clock.install({ time: await control.now() })
  await context.addInitScript(
    (given) => {
      globalThis.buildSettings = given
    },
    {
      API_HOST: `${backend}/`,
      API_HOST_LOCAL: `${backend}/`,
      // A reminder that comes due would lie over the screen of a journey that is about other things.
      HIDE_BANNERS: 'yes',
      ...serviceSettings(backend, withAnalytics),
      ...settings,
    },
  )
  if (!options.isImpatient) await context.addInitScript(HOLD_HASTY_PRESSES)
  return context
}

async function openApp(context: BrowserContext, control: Control, options: JourneyOptions) {
  const page = await openWindow(context, options)
  if (options.signedInAs) {
    await page.goto(`${build.address}/settings.js`)
    await leaveSession(page, control, patients[options.signedInAs].email, options.stored)
  }
  await page.goto(build.address)
  return page
}

async function openWindow(context: BrowserContext, { isNewcomer, signedInAs }: JourneyOptions) {
  const page = await context.newPage()
  const hasAccount = page.getByRole('link', { name: 'Already have an account', exact: true })
  if (!isNewcomer && !signedInAs) await page.addLocatorHandler(hasAccount, (link) => link.click())
  return page
}

/**
 * Waits until the app has written down its state, which it does once changes have paused. The
 * page's own timer is used, as a busy app delays that as well; and a new transaction waits for
 * earlier ones.
 */
const untilWritten = (page: Page) =>
  page.evaluate(async (time) => {
    await new Promise((end) => setTimeout(end, time))
    await new Promise((end) => {
      const opening = indexedDB.open('store')
      opening.onsuccess = () => {
        const transaction = opening.result.transaction('items', 'readwrite')
        transaction.oncomplete = end
        transaction.commit()
      }
    })
  }, WRITING_TIME)

async function reopenApp(context: BrowserContext, options: JourneyOptions, path = '') {
  const [last] = context.pages()
  const isClosed = last.url() === 'about:blank'
  if (!isClosed) await untilWritten(last)
  await Promise.all(context.pages().map((old) => old.close()))
  const page = await openWindow(context, options)
  await page.goto(build.address + path)
  return page
}

const photograph = (context: BrowserContext, name: string) =>
  context
    .pages()[0]
    ?.screenshot({ path: `test-results/${name.replace(/\W+/g, '-').slice(0, 80)}.png` })

type Walk = (journey: Journey) => Promise<void>

async function travel(name: string, walk: Walk, given: JourneyOptions) {
  const options = { zone: 'Europe/London', startsAt: A_WEDNESDAY_IN_SUMMER, ...given }
  const start = { time: Date.parse(options.startsAt), zone: options.homeZone ?? options.zone }
  const backend = createServer({ start })
  const address = await backend.listen({ port: 0, host: 'localhost' })
  const control = new Control(address)
  const context = await preparePhone(address, control, options)
  const thrown: Error[] = []
  context.on('weberror', (problem) => thrown.push(problem.error()))
  try {
    await options.prepare?.(control)
    const page = await openApp(context, control, options)
    const clock = new Clock(context, control)
    const reopen = (path?: string) => reopenApp(context, options, path)
    const failure = await walk({ page, context, control, clock, reopen }).catch((error) => error)
    // What went wrong in the app tells more than what the person then waited for.
    const reported = options.withMistake ? undefined : await findReportedException(control)
    const mistake = thrown[0] ?? reported ?? failure
    if (!mistake) return
    await photograph(context, name)
    throw mistake
  } finally {
    await Promise.allSettled([context.close(), backend.close()])
  }
}

/** Takes a person through the app in a browser of its own, with a fresh stand-in behind it. */
export function journey(name: string, walk: Walk, options: JourneyOptions = {}) {
  test(name, (context) =>
    travel(name, walk, options).catch((failure) => {
      // CI's machine may stand still for seconds, which breaks what holds everywhere else.
      if (!process.env.CI) throw failure
      context.diagnostic(`Taken a second time, after ${failure.stack}`)
      return travel(name, walk, options)
    }),
  )
}
