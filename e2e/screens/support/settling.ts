import assert from 'node:assert/strict'
import type { Page, Request } from 'playwright-core'

import { eventually } from '@e2e/support/eventually'
import type { Journey } from '@e2e/support/journey'

const SPINNER = '[role=progressbar]:not([aria-valuenow], [aria-hidden=true] *)'
const QUIET_TIME = 100
const WRITING_TIME = 700

/** Gives a wait until the app has its answers and shows no spinner. An endless one fails it. */
export function watchSettling(page: Page) {
  const unanswered = new Set<Request>()
  page.on('request', (request) => unanswered.add(request))
  page.on('requestfinished', (request) => unanswered.delete(request))
  page.on('requestfailed', (request) => unanswered.delete(request))
  page.on('framenavigated', (frame) => frame === page.mainFrame() && unanswered.clear())
  const spinner = page.locator(SPINNER).filter({ visible: true }).first()

  return () =>
    eventually(async () => {
      await spinner.waitFor({ state: 'detached' })
      await page.waitForTimeout(QUIET_TIME)
      assert.deepEqual(
        [...unanswered].map((request) => request.url()),
        [],
      )
      assert.equal(await spinner.count(), 0, 'no spinner is left')
    })
}

/** Waits until the app asks for nothing more, and has written down what it got. */
export async function untilAtRest({ page, control }: Journey, settled: () => Promise<void>) {
  const countRequests = async () => (await control.requests()).length
  let asked
  do {
    asked = await countRequests()
    await settled()
    // On the page's own timer, which a busy app holds up as it does its own.
    await page.evaluate((time) => new Promise((end) => setTimeout(end, time)), WRITING_TIME)
  } while ((await countRequests()) > asked)
}
