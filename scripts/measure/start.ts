import type { BrowserContextOptions, Locator, Page } from 'playwright-core'

import { SignInPage, signOut } from '@e2e/accounts/pages/SignInPage'
import { Home } from '@e2e/dashboard/pages/Home'
import { evaluatedOn, watchModules } from '@e2e/support/evaluated'
import { serveBuild } from '@e2e/support/staticServer'
import { SLOWDOWN, slowDown } from './bench'
import type { Bench, Patient } from './bench'
import { median, printFigure, printHeading } from './figures'

// Taken by turns, so that whatever else the machine does slows all of them alike.
const RUNS = 9
const WRITING_TIME = 1500

type Opening = {
  name: string
  address: string
  testID: string
  stored?: BrowserContextOptions['storageState']
}

/** Milliseconds from opening an address until a finger would reach a control: no spinner covers it. */
async function open(page: Page, { address, testID }: Opening) {
  await page.goto(address, { waitUntil: 'commit' })
  const time = await page.waitForFunction((id) => {
    const control = document.querySelector(`[data-testid="${id}"]`)
    if (!control) return false
    const { x, y, width, height } = control.getBoundingClientRect()
    const touched = document.elementFromPoint(x + width / 2, y + height / 2)
    return control.contains(touched) && performance.now()
  }, testID)
  return Number(await time.jsonValue())
}

async function timeOpening(bench: Bench, opening: Opening) {
  const page = await bench.newPhone(opening.stored)
  await slowDown(page)
  const time = await open(page, opening)
  await page.close()
  return time
}

async function printModules(bench: Bench, opening: Opening) {
  const page = await bench.newPhone(opening.stored)
  await watchModules(page)
  await open(page, opening)
  const { count, screens } = await evaluatedOn(page)
  await page.close()
  printFigure(count, `${opening.name}: ${screens.join(', ') || 'none'}`)
}

const stayOnHome = async (page: Page) => new Home(page).tab()

async function leaveSignedOut(page: Page) {
  await signOut(page)
  return new SignInPage(page).continue()
}

/** How a patient finds the app again. `leave` ends the visit before, and gives a control of the next. */
async function openingAfter(
  { openSignedIn, address }: Bench,
  name: string,
  patient: Patient,
  leave: (page: Page) => Promise<Locator>,
): Promise<Opening> {
  const page = await openSignedIn(patient)
  await page.waitForLoadState('networkidle')
  const control = await leave(page)
  const testID = (await control.getAttribute('data-testid'))!
  // The app writes its state down once changes have paused.
  await page.waitForTimeout(WRITING_TIME)
  const stored = await page.context().storageState({ indexedDB: true })
  await page.close()
  return { name, address, testID, stored }
}

async function printTimes(bench: Bench, openings: Opening[]) {
  const timed = openings.map((opening) => ({ opening, times: [] as number[] }))
  for (let run = 0; run < RUNS; run += 1) {
    for (const { opening, times } of timed) times.push(await timeOpening(bench, opening))
  }
  for (const { opening, times } of timed) {
    const ratio = median(times) / median(timed[0].times)
    printFigure(median(times), `ms  ${ratio.toFixed(2)} x  ${opening.name}`)
  }
}

/** The way to the first usable screen, beside an app that has the same libraries and no features. */
export async function measureStart(bench: Bench) {
  const shell = await serveBuild('dist/shell')
  const openings = [
    { name: 'shell app', address: shell.address, testID: 'text' },
    await openingAfter(bench, 'signed out', 'demo', leaveSignedOut),
    await openingAfter(bench, 'signed in, demo', 'demo', stayOnHome),
    await openingAfter(bench, 'signed in, heavy', 'heavy', stayOnHome),
  ]
  printHeading('Modules evaluated at the start, and the screens among them')
  for (const opening of openings) await printModules(bench, opening)
  printHeading(`First usable screen, median of ${RUNS} at ${SLOWDOWN}x slowdown`)
  await printTimes(bench, openings)
  await shell.close()
}
