import { strict as assert } from 'node:assert'

import { eventually } from '@e2e/support/eventually'
import { journey } from '@e2e/support/journey'
import { onEachModule } from '@e2e/support/modules'

const BREAK_REPORTS = `
  if (module.exports.Reports) {
    const Reports = () => { throw new Error('A mistake in the reports') }
    module.exports = { ...module.exports, Reports }
  }`

journey(
  'a screen that breaks leaves the others usable, and is reported',
  async ({ context, control, reopen }) => {
    await onEachModule(context, BREAK_REPORTS)
    const page = await reopen()
    await page.getByTestId('ReportsTab').click()
    await page.getByText('Sorry, there was an error').waitFor()

    await page.getByTestId('TrackTab').click()
    await page.getByRole('heading', { name: 'Track' }).waitFor()
    await eventually(async () => {
      const { reports } = await control.told()
      assert.ok(JSON.stringify(reports).includes('A mistake in the reports'))
    })
  },
  { signedInAs: 'demo', withMistake: true },
)
