import { strict as assert } from 'node:assert'
import type { Page } from 'playwright-core'

import { journey } from '@e2e/support/journey'

const settings = { SHOWCASE: 'sheets' }
const dialog = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true })
const open = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

async function drag(page: Page, from: number, to: number) {
  await page.mouse.move(180, from)
  await page.mouse.down()
  await page.mouse.move(180, to, { steps: 10 })
  await page.mouse.up()
}

journey(
  'a sheet that rests higher up stays open under a press beside it',
  async ({ page }) => {
    const restsAt = (point: number) => page.getByText(`Regular modal rests at ${point}`).waitFor()
    const pressBeside = () => page.mouse.click(180, 60)

    await open(page, 'Regular modal')
    await restsAt(0)
    await drag(page, 575, 250)
    await restsAt(1)
    await pressBeside()
    await dialog(page, 'Regular modal').getByText('Line 1').click({ trial: true })

    await drag(page, 250, 575)
    await restsAt(0)
    await pressBeside()
    await restsAt(-1)
  },
  { settings },
)

journey(
  'sheets follow the height of their content and scroll what is too high for them',
  async ({ page }) => {
    for (const kind of ['Dynamic modal', 'Dynamic']) {
      await open(page, kind)
      const more = dialog(page, kind).getByRole('button', { name: 'More' })
      await more.click()
      await more.click()
      await dialog(page, kind).getByText('Line 1', { exact: true }).click({ trial: true })
      await page.keyboard.press('Escape')
      await page.getByRole('dialog').waitFor({ state: 'hidden' })
    }
    for (const kind of ['Scrollable modal', 'Scrollable']) {
      await open(page, kind)
      await dialog(page, kind).getByRole('button', { name: 'More' }).click()
      await dialog(page, kind).getByText('Line 54').click({ trial: true })
      await page.keyboard.press('Escape')
      await page.getByRole('dialog').waitFor({ state: 'hidden' })
    }
    assert.equal(
      await page.getByRole('button', { name: 'Scrollable', exact: true }).isVisible(),
      true,
    )
  },
  { settings },
)
