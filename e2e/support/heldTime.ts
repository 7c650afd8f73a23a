import { strict as assert } from 'node:assert'
import type { Locator, Page } from 'playwright-core'

import { eventually } from './eventually'
import { steady } from './steady'

/** From here on, time passes only by `runFor`, however busy the machine is. */
export const holdTime = async (page: Page) =>
  page.clock.pauseAt((await page.evaluate(() => Date.now())) + 10_000)

/** Where a button lies once it has come to rest. */
export async function boxOf(button: Locator) {
  await steady(async () => JSON.stringify(await button.boundingBox()))
  return (await button.boundingBox())!
}

/** Presses a button, and its place again that long after it has brought what is expected. */
export async function pressTwice(page: Page, button: Locator, brought: Locator, pause = 300) {
  await button.scrollIntoViewIfNeeded()
  const { x, y, width, height } = await boxOf(button)
  const press = () => page.mouse.click(x + width / 2, y + height / 2)
  await holdTime(page)
  await press()
  await eventually(async () => {
    await page.clock.runFor(2)
    assert(await brought.isVisible())
  })
  await page.clock.runFor(pause)
  await press()
  await page.clock.runFor(100)
  await page.clock.resume()
  await brought.waitFor()
}
