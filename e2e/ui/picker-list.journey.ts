import { strict as assert } from 'node:assert'

import { journey } from '@e2e/support/journey'

const settings = { SHOWCASE: 'pickerList' }

journey(
  'a single choice closes its list, shows in the field and gives the focus back',
  async ({ page }) => {
    const field = page.getByRole('button', { name: 'Sex, Select sex' })
    await field.press('Enter')
    await page.getByRole('dialog', { name: 'Select sex' }).waitFor()
    await page.keyboard.press('Tab')
    await page.keyboard.press('Tab')
    await page.keyboard.press('Tab')
    await page.keyboard.press('Enter')

    await page.getByText('"gender":"OTHER_GENDER"').waitFor()
    await page.getByRole('dialog').waitFor({ state: 'detached' })
    const chosen = page.getByRole('button', { name: 'Sex, Other' })
    assert.equal(await chosen.evaluate((button) => button === document.activeElement), true)
  },
  { settings },
)

journey(
  'a list that is chosen from before it has risen closes all the same, and opens again',
  async ({ page }) => {
    await page.evaluate(() => {
      const watcher = new MutationObserver(() => {
        const row = document.querySelector<HTMLElement>('[role="dialog"] [role="radio"]')
        if (!row) return
        watcher.disconnect()
        row.click()
      })
      watcher.observe(document.body, { childList: true, subtree: true })
    })
    await page.getByTestId('genderField').click()
    await page.getByText('"gender":"FEMALE"').waitFor()
    await page.getByRole('dialog').waitFor({ state: 'detached' })

    await page.getByTestId('genderField').click()
    await page.getByRole('radio', { name: 'Other' }).click()
    await page.getByText('"gender":"OTHER_GENDER"').waitFor()
  },
  { settings },
)

journey(
  'several of a thousand choices are found by search, chosen and taken back',
  async ({ page }) => {
    const open = () => page.getByRole('button', { name: 'Type of cancer' }).click()
    const search = page.getByRole('textbox', { name: 'Search' })
    const row = (name: string) => page.getByRole('checkbox', { name })

    await open()
    assert.equal(await page.getByRole('button', { name: 'Select', exact: true }).count(), 0)
    await search.fill('type 99')
    await row('Cancer type 998').click()
    await search.fill('(c40.')
    assert.equal(await page.getByRole('checkbox').count(), 1)
    await row('Bone (C40.1)').click()
    await search.fill('bome')
    await page.getByText('No items found for “bome”').waitFor()
    await page.getByRole('button', { name: 'Clear search' }).click()
    await row('<b>Brain</b> & {{spine}}').click()
    await page.getByRole('button', { name: 'Select', exact: true }).click()
    await page.getByText('"types":[998,1,3]').waitFor()

    await page.getByRole('button', { name: 'Remove Bone (C40.1)' }).click()
    await page.getByText('"types":[998,3]').waitFor()
    await page.getByRole('dialog').waitFor({ state: 'detached' })

    await open()
    assert.equal(await search.inputValue(), '')
  },
  { settings },
)

journey(
  'a list is left by the Escape key, by a swipe down and by a press beside it',
  async ({ page }) => {
    const reports = ['opened']
    const ways = [
      () => page.keyboard.press('Escape'),
      () => page.mouse.click(340, 200),
      async () => {
        await page.getByText('Select sex', { exact: true }).hover()
        await page.mouse.down()
        await page.mouse.move(180, 800, { steps: 5 })
        await page.mouse.up()
      },
    ]
    for (const leave of ways) {
      await page.getByTestId('genderField').click()
      await page.getByText(`Sex: ${reports.join(', ')}`, { exact: true }).waitFor()
      await leave()
      await page.getByRole('dialog').waitFor({ state: 'detached' })
      reports.push('left', 'opened')
    }
    await page.getByText('"gender":""').waitFor()
  },
  { settings },
)

journey(
  'a build for the end-to-end tests of phones keeps the list open until Done',
  async ({ page }) => {
    await page.getByTestId('genderField').click()
    await page.getByRole('radio', { name: 'Female' }).click()
    await page.getByRole('radio', { name: 'Male', exact: true }).click()
    await page.getByRole('button', { name: 'Done' }).click()
    await page.getByRole('dialog').waitFor({ state: 'detached' })
    await page.getByText('"gender":"MALE"').waitFor()
  },
  { settings: { ...settings, IS_E2E_ENV: 'true' } },
)
