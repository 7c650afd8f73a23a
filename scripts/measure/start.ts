import type { BrowserContextOptions, Page } from 'playwright-core'

import { signOut } from '@e2e/accounts/pages/SignInPage'
import { serveBuild } from '@e2e/support/staticServer'
import { SLOWDOWN, slowDown } from './bench'
import type { Bench } from './bench'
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

/** Milliseconds from opening an address until something can be seen there. */
async function timeUntilVisible(bench: Bench, { address, testID, stored }: Opening) {
  const page = await bench.newPhone(stored)
  await slowDown(page)
  await page.goto(address, { waitUntil: 'commit' })
  const time = await page.waitForFunction((id) => {
    const element = document.querySelector(`[data-testid="${id}"]`)
    const isVisible = element?.checkVisibility({ opacityProperty: true, visibilityProperty: true })
    return isVisible && performance.now()
  }, testID)
  const milliseconds = Number(await time.jsonValue())
  await page.close()
  return milliseconds
}

/** What the browser keeps once the app has written its state down. */
async function keptBy(page: Page) {
  await page.waitForTimeout(WRITING_TIME)
  const stored = await page.context().storageState({ indexedDB: true })
  await page.close()
  return stored
}

/** The states in which a patient finds the app again. */
async function prepareStates(bench: Bench) {
  const left = await bench.openSignedIn('demo')
  await signOut(left)
  const signedOut = await keptBy(left)
  return { signedOut, signedIn: await keptBy(await bench.openSignedIn('demo')) }
}

async function timeOpenings(bench: Bench, openings: Opening[]) {
  const timed = openings.map((opening) => ({ opening, times: [] as number[] }))
  for (let run = 0; run < RUNS; run += 1) {
    for (const { opening, times } of timed) times.push(await timeUntilVisible(bench, opening))
  }
  return timed.map(({ opening, times }) => ({ name: opening.name, time: median(times) }))
}

/** How long the first usable screen takes, beside an app that has the same libraries and no features. */
export async function measureStart(bench: Bench) {
  const { address } = bench
  const shell = await serveBuild('dist/shell')
  const { signedIn, signedOut } = await prepareStates(bench)
  const timed = await timeOpenings(bench, [
    { name: 'shell app', address: shell.address, testID: 'text' },
    { name: 'signed out', address, testID: 'signInButton', stored: signedOut },
    { name: 'signed in', address, testID: 'HomeTab', stored: signedIn },
  ])
  await shell.close()
  printHeading(`First usable screen, median of ${RUNS} at ${SLOWDOWN}x slowdown`)
  for (const { name, time } of timed) {
    printFigure(time, `ms  ${(time / timed[0].time).toFixed(2)} x  ${name}`)
  }
}
