import { journey } from '@e2e/support/journey'

journey(
  'a day and a time are picked, and each field holds from the start what its picker shows',
  async ({ page }) => {
    const press = (name: string) => page.getByRole('button', { name }).click()
    await press('Date of birth, Select date of birth')
    await page.getByText('{"day":"1964-03-05T00:00:00.000","time":""}').waitFor()
    await page.getByRole('dialog').getByLabel('Date of birth').fill('1980-07-31')
    await press('Done')
    await page.getByRole('button', { name: 'Date of birth, 31/07/1980' }).waitFor()
    await page.getByRole('dialog').waitFor({ state: 'detached' })

    await page.getByRole('button', { name: 'Time, Select time' }).press('Enter')
    await page.getByRole('dialog').getByLabel('Time').fill('07:30')
    await page.keyboard.press('Escape')
    await page.getByRole('button', { name: 'Time, 07:30' }).waitFor()
  },
  { settings: { SHOWCASE: 'datePickers' } },
)
