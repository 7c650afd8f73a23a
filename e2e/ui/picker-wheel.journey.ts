import { strict as assert } from 'node:assert'

import { journey } from '@e2e/support/journey'

const settings = { SHOWCASE: 'pickerWheel' }
const LONGER_THAN_ANY_DELAY = 1000
const A_LITTLE_LATER = '2026-06-17T10:05+01:00'

journey(
  'a row tapped right after a drag is what is chosen, and no row that only passed by ever is',
  async ({ page }) => {
    await page.getByRole('button', { name: 'Unit, mg' }).click()
    await page.getByText('Unit is open').waitFor()
    const wheel = page.getByRole('slider', { name: 'Select unit' })
    await wheel.getByText('mg', { exact: true }).hover()
    await page.mouse.down()
    await page.mouse.move(180, 420, { steps: 10 })
    await page.waitForTimeout(100)
    await page.mouse.up()
    await wheel.getByText('patch').click()
    await page.getByRole('button', { name: 'Select', exact: true }).click()

    await page.getByText('Unit is closed').waitFor()
    await page.waitForTimeout(LONGER_THAN_ANY_DELAY)
    await page.getByText('"unit":"patch"').waitFor()
    assert.match(await page.getByText('Changes:').innerText(), /^Changes: \w+, patch$/)
  },
  { settings },
)

journey(
  'a row pressed slowly while the wheel rolls is the one chosen, though the wheel rolls on under the finger',
  async ({ page }) => {
    await page.getByRole('button', { name: 'Unit, mg' }).click()
    await page.getByText('Unit is open').waitFor()
    await page.clock.pauseAt(A_LITTLE_LATER)
    await page.getByRole('slider').press('Home')
    await page.clock.runFor(100)

    const passing = (await page.getByTestId('unitItem_drop').boundingBox())!
    await page.mouse.move(passing.x + passing.width / 2, passing.y + passing.height / 2)
    await page.mouse.down()
    await page.clock.runFor(700)
    await page.mouse.up()
    await page.clock.resume()
    await page.getByText('"unit":"drop"').waitFor()
  },
  { settings },
)

journey(
  'a wheel without a choice takes its first row, and the arrow keys turn it',
  async ({ page }) => {
    const unit = page.getByTestId('firstUnitField')
    await unit.press('Enter')
    await page.getByText('"firstUnit":"application"').waitFor()
    await page.keyboard.press('Tab')
    await page.keyboard.press('ArrowDown')
    await page.keyboard.press('ArrowDown')
    await page.keyboard.press('ArrowUp')
    await page.getByText('"firstUnit":"capsule"').waitFor()
    await page.keyboard.press('Escape')
    await page.getByRole('dialog').waitFor({ state: 'detached' })
    assert.equal(await unit.evaluate((field) => field === document.activeElement), true)
  },
  { settings },
)

journey(
  'a wheel whose choice is none of its rows chooses nothing by itself',
  async ({ page }) => {
    await page.getByRole('button', { name: 'Select how to take it' }).click()
    const wheel = page.getByRole('slider')
    await page.waitForTimeout(LONGER_THAN_ANY_DELAY)
    await page.getByText('"odd":7').waitFor()
    await wheel.getByText('A text of the backend').click()
    await page.getByText('"odd":1').waitFor()
  },
  { settings },
)
