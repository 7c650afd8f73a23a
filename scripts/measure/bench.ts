import { chromium } from 'playwright-core'
import type { BrowserContextOptions, Page } from 'playwright-core'

import { addDays } from '@/core/time/dates'
import { dayIn } from '@/core/time/zones'
import { patients } from '@backend/accounts/patients'
import { createServer } from '@backend/server'
import { Home } from '@e2e/dashboard/pages/Home'
import { Control } from '@e2e/support/Control'
import { findChromium } from '@e2e/support/findChromium'
import { HOLD_HASTY_PRESSES } from '@e2e/support/hastyPresses'
import { leaveSession } from '@e2e/support/signedInPhone'
import { serveBuild } from '@e2e/support/staticServer'

export const APP_BUILD = 'dist/browser'
export const SLOWDOWN = 4
const PATIENCE = 120_000
// What a real line takes: without it, nobody sees a request that could have begun earlier.
const ANSWER_TIME = 200
const PHONE = {
  viewport: { width: 375, height: 812 },
  locale: 'en-GB',
  timezoneId: 'Europe/London',
}

export type Patient = keyof typeof patients
export type Bench = Awaited<ReturnType<typeof openBench>>

/** A day of the phone's calendar. */
export const daysAgo = (days: number) => addDays(dayIn(PHONE.timezoneId, Date.now()), -days)

/** Makes the page's processor that of a slow phone. */
export async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
}

/** What all measures share: a browser, the app's build, and the stand-in behind it. */
export async function openBench() {
  const browser = await chromium.launch({ executablePath: findChromium() })
  const app = await serveBuild(APP_BUILD)
  const backend = createServer({ start: { time: Date.now(), zone: PHONE.timezoneId } })
  const backendAddress = await backend.listen({ port: 0, host: 'localhost' })
  const control = new Control(backendAddress)
  await control.fail({ path: '', delay: ANSWER_TIME })

  /** A phone on which the app is not open yet. Closing the page puts the phone away. */
  async function newPhone(storageState?: BrowserContextOptions['storageState']) {
    const page = await browser.newPage({ ...PHONE, storageState })
    page.setDefaultTimeout(PATIENCE)
    await page.addInitScript((API_HOST) => {
      globalThis.buildSettings = { API_HOST, API_HOST_LOCAL: API_HOST, HIDE_BANNERS: 'yes' }
    }, `${backendAddress}/`)
    await page.addInitScript(HOLD_HASTY_PRESSES)
    return page
  }

  /** The app on Home, at the machine's own speed. */
  async function openSignedIn(patient: Patient) {
    const page = await newPhone()
    await page.goto(`${app.address}/settings.js`)
    await leaveSession(page, control, patients[patient].email)
    await page.goto(app.address)
    await new Home(page).tab().waitFor()
    return page
  }

  const close = () => Promise.all([browser.close(), app.close(), backend.close()])
  return { address: app.address, control, newPhone, openSignedIn, close }
}
