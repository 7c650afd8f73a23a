import { strict as assert } from 'node:assert'

import { patients } from '@backend/accounts/patients'
import { carePlan } from '@e2e/schedule/carePlan'
import { journey, readMessage } from '@e2e/support/journey'
import { eventsOf, waitForTold } from '@e2e/support/told'

journey(
  'a report by e-mail that fails keeps its form, and the next try is sent',
  async (trip) => {
    const { page, control, clock } = trip
    const send = page.getByRole('button', { name: 'Send report' })
    const success = page.getByText('Your report was sent successfully!')
    await page.getByTestId('ScheduleTab').click()
    await page.getByRole('button', { name: 'Get a copy of your report' }).click()
    assert.ok(await send.isDisabled())
    await page.getByText('Please select summary period').click()
    await page.getByText('2 weeks').click()

    await control.fail({ path: 'reports/export', status: 500, delay: 1000, times: 1 })
    await send.click()
    await page.getByRole('button', { name: 'Send report', disabled: true }).waitFor()
    await page.getByRole('alert').waitFor()
    assert.equal(await success.count(), 0)

    await readMessage(page)
    await send.click()
    await success.waitFor()
    assert.deepEqual(await control.send('GET', `report-exports/${patients.empty.email}`), [
      { email: 'true', startDate: '2026-06-03T00:00:00.00', endDate: '2026-06-17T23:59:59.99' },
    ])
    await clock.advance(4000)
    await success.waitFor({ state: 'detached' })

    const told = await waitForTold(
      trip,
      (heard) => eventsOf(heard, 'sendAppointmentSummaryReport').length > 0,
    )
    assert.equal(eventsOf(told, 'sendAppointmentSummaryReport').length, 1)
    assert.equal(eventsOf(told, 'clickAppointmentSummaryReport').length, 1)
  },
  {
    signedInAs: 'empty',
    withAnalytics: true,
    prepare: (control) => carePlan(control).addAppointment({ startDate: '2026-06-17T14:00:00Z' }),
  },
)
