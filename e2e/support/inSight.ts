import assert from 'node:assert/strict'
import type { Locator, Page } from 'playwright-core'

import { readMessage } from './journey'

/** A small phone with large text, on which modals are higher than the screen. */
export const SMALL_PHONE = {
  viewport: { width: 375, height: 667 },
  settings: { TEXT_SCALE: '1.3' },
}

export const isInSight = (what: Locator) =>
  what.evaluate((one) => {
    const { left, top, width, height } = one.getBoundingClientRect()
    return one.contains(document.elementFromPoint(left + width / 2, top + height / 2))
  })

/** An arrow leads to what lies last out of sight, and is gone there. */
export async function arrowLeadsTo(last: Locator, within: Page | Locator) {
  const arrow = within.getByRole('button', { name: 'Scroll down' })
  await arrow.waitFor()
  assert.ok(!(await isInSight(last)))
  await arrow.click()
  await arrow.waitFor({ state: 'detached' })
  assert.ok(await isInSight(last))
}

/** The modal's main button is in sight at once, and an arrow leads to what lies last above it. */
export async function leadsToTheEnd(modal: Locator, mainButton: string, last: Locator) {
  const button = modal.getByRole('button', { name: mainButton, exact: true })
  await button.waitFor()
  await readMessage(modal.page())
  assert.ok(await isInSight(button))
  await arrowLeadsTo(last, modal)
}
