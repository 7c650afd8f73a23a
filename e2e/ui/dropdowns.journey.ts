import { strict as assert } from 'node:assert'

import { journey } from '@e2e/support/journey'

const settings = { SHOWCASE: 'dropdowns' }

journey(
  'a choice of one folds its list, a choice of several ends with Done',
  async ({ page }) => {
    await page.getByRole('button', { name: 'Please select gender...' }).click()
    await page.getByRole('radio', { name: 'Female' }).click()
    await page.getByRole('button', { name: 'Gender: Female' }).waitFor()

    await page.getByRole('button', { name: 'Please select symptoms...' }).click()
    const done = page.getByRole('button', { name: 'Done' })
    assert.equal(await done.isEnabled(), false)
    await page.getByRole('checkbox', { name: 'Pain' }).click()
    await page.getByRole('checkbox', { name: 'Nausea' }).click()
    await done.click()
    await page.getByRole('button', { name: 'Remove Pain' }).click()
    await page.getByText('{"gender":"FEMALE","symptoms":["Nausea"]}').waitFor()

    await page.getByRole('button', { name: 'Remove Nausea' }).click()
    await page.getByText('Please choose one or more').waitFor()
  },
  { settings },
)

journey(
  'a keyboard finds one of a thousand items',
  async ({ page }) => {
    await page.getByRole('button', { name: 'Please select medication...' }).press('Enter')
    await page.getByLabel('Search Medication').fill('mediCATION 87')
    await page.keyboard.press('Tab')
    await page.keyboard.press('Tab')
    await page.keyboard.press('Tab')
    await page.keyboard.press('Space')
    await page.getByRole('button', { name: 'Medication: Medication 870' }).waitFor()
  },
  { settings },
)
