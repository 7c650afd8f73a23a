import type { Page, Request } from 'playwright-core'

const SPINNER = '[role=progressbar]:not([aria-valuenow], [aria-hidden=true] *)'
const QUIET_TIME = 100

/** Gives a wait until the app has its answers and shows no spinner. An endless one fails it. */
export function watchSettling(page: Page) {
  const unanswered = new Set<Request>()
  page.on('request', (request) => unanswered.add(request))
  page.on('requestfinished', (request) => unanswered.delete(request))
  page.on('requestfailed', (request) => unanswered.delete(request))
  page.on('framenavigated', (frame) => frame === page.mainFrame() && unanswered.clear())
  const spinner = page.locator(SPINNER).filter({ visible: true }).first()

  return async function settled() {
    do {
      await spinner.waitFor({ state: 'detached' })
      await page.waitForTimeout(QUIET_TIME)
    } while (unanswered.size > 0 || (await spinner.count()) > 0)
  }
}
