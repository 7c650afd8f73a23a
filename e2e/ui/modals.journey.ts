import { strict as assert } from 'node:assert'
import type { Page } from 'playwright-core'

import { journey, readMessage } from '@e2e/support/journey'

const settings = { SHOWCASE: 'modals' }

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const pressBackdrop = (page: Page) => page.mouse.click(10, 700)
const toast = (page: Page) => page.getByRole('alert').filter({ hasText: 'could not be reached' })

journey(
  'a question closes by a press beside it, and keeps the keyboard while it is open',
  async ({ page }) => {
    await press(page, 'Ask a question')
    const question = page.getByRole('dialog', { name: 'Delete this log?' })
    // A screen reader begins where the focus is.
    await question.getByRole('heading').and(page.locator(':focus')).waitFor()
    for (let step = 0; step < 7; step += 1) {
      await page.keyboard.press('Tab')
      assert.equal(await question.locator(':focus').count(), 1)
    }
    await readMessage(page)
    await pressBackdrop(page)
    await page.getByText('Closed without an answer, and gone').waitFor()
    assert.equal(await question.count(), 0)
  },
  { settings },
)

journey(
  'a form that must be answered stays until it is',
  async ({ page }) => {
    await press(page, 'Ask for a long text')
    await readMessage(page)
    await pressBackdrop(page)
    await page.keyboard.press('Escape')
    await press(page, 'Send')
    await page.getByRole('dialog').waitFor({ state: 'detached' })
  },
  { settings },
)

journey(
  'a failure outlasts the modal it came from, and is told again above the next one',
  async ({ page }) => {
    await press(page, 'Ask a question')
    await press(page, 'Cancel')
    await page.getByRole('dialog').waitFor({ state: 'detached' })
    await toast(page).waitFor()
    await toast(page).waitFor({ state: 'detached' })

    await press(page, 'Ask a question')
    await press(page, 'Confirm')
    await toast(page).getByRole('button', { name: 'Close' }).click()
    await toast(page).waitFor({ state: 'detached' })
  },
  { settings },
)
