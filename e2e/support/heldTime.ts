import type { Locator, Page } from 'playwright-core'

import { steady } from './steady'

/** From here on, time passes only by `runFor`, however busy the machine is. */
export const holdTime = async (page: Page) =>
  page.clock.pauseAt((await page.evaluate(() => Date.now())) + 10_000)

/** Where a button lies once it has come to rest. */
export async function boxOf(button: Locator) {
  await steady(async () => JSON.stringify(await button.boundingBox()))
  return (await button.boundingBox())!
}
