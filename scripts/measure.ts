import { chromium } from 'playwright-core'
import type { Browser, BrowserContextOptions, Page } from 'playwright-core'

import { createServer } from '@backend/server'
import { signIn, signOut } from '@e2e/accounts/pages/SignInPage'
import { findBundles } from '@e2e/support/bundles'
import { Control } from '@e2e/support/Control'
import { findChromium } from '@e2e/support/findChromium'
import { serveBuild } from '@e2e/support/staticServer'

// Taken by turns, so that whatever else the machine does slows all of them alike.
const RUNS = 9
const SLOWDOWN = 4
const WRITING_TIME = 500
// The address that the browser build asks unless told otherwise.
const BACKEND_PORT = 5055
const PHONE = { viewport: { width: 375, height: 812 }, locale: 'en-GB' }

type Opening = { address: string; testID: string; options?: BrowserContextOptions }

const median = (times: number[]) =>
  times.toSorted((one, other) => one - other)[Math.floor(times.length / 2)]

/** Milliseconds from opening an address until something can be seen there. */
async function timeUntilVisible(browser: Browser, { address, testID, options }: Opening) {
  const context = await browser.newContext({ ...PHONE, ...options })
  const page = await context.newPage()
  const session = await context.newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
  await page.goto(address, { waitUntil: 'commit' })
  const time = await page.waitForFunction((id) => {
    const element = document.querySelector(`[data-testid="${id}"]`)
    const isVisible = element?.checkVisibility({ opacityProperty: true, visibilityProperty: true })
    return isVisible && performance.now()
  }, testID)
  const milliseconds = Number(await time.jsonValue())
  await context.close()
  return milliseconds
}

/** What the browser keeps once the app has written its state down. */
async function storedState(page: Page) {
  await page.waitForTimeout(WRITING_TIME)
  return page.context().storageState({ indexedDB: true })
}

/** The states in which a patient finds the app again. */
async function prepareStates(browser: Browser, address: string, control: Control) {
  const page = await browser.newPage(PHONE)
  await page.goto(address)
  await page.getByTestId('navigateToSignInButton').click()
  await signIn(page, control)
  const signedIn = await storedState(page)
  await signOut(page)
  return { signedIn, signedOut: await storedState(page) }
}

async function timeOpenings(browser: Browser, openings: Record<string, Opening>) {
  const times = Object.keys(openings).map((name) => ({ name, all: [] as number[] }))
  for (let run = 0; run < RUNS; run += 1) {
    for (const { name, all } of times) all.push(await timeUntilVisible(browser, openings[name]))
  }
  return times.map(({ name, all }) => ({ name, time: median(all) }))
}

function printBundles() {
  console.log('\nBundles of the browser build, in kB')
  for (const { name, bytes } of findBundles('dist/browser')) {
    console.log(`${Math.round(bytes / 1000)}`.padStart(7), name)
  }
}

/** How long the first usable screen takes, beside an app that has the same libraries and no features. */
async function measure() {
  const browser = await chromium.launch({ executablePath: findChromium() })
  const app = await serveBuild('dist/browser')
  const shell = await serveBuild('dist/shell')
  const backend = createServer()
  const control = new Control(await backend.listen({ port: BACKEND_PORT, host: 'localhost' }))
  const { address } = app
  const { signedIn, signedOut } = await prepareStates(browser, address, control)

  const [base, ...others] = await timeOpenings(browser, {
    'shell app': { address: shell.address, testID: 'text' },
    'signed out': { address, testID: 'signInButton', options: { storageState: signedOut } },
    'signed in': { address, testID: 'HomeTab', options: { storageState: signedIn } },
  })
  printBundles()
  console.log(`\nFirst usable screen, median of ${RUNS} at ${SLOWDOWN}x slowdown`)
  for (const { name, time } of [base, ...others]) {
    const ratio = (time / base.time).toFixed(2)
    console.log(`${Math.round(time)}`.padStart(7), `ms  ${ratio} x  ${name}`)
  }
  await Promise.all([browser.close(), app.close(), shell.close(), backend.close()])
}

measure()
