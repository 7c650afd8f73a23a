import { strict as assert } from 'node:assert'

import { journey } from '@e2e/support/journey'
import { carePlan } from './carePlan'
import { ManageSchedule } from './pages/ManageSchedule'

journey(
  'a delayed cycle takes its doses and the later cycles with it',
  async ({ page, control }) => {
    const dose = page.getByTestId(/^details-medication-Capecitabine/)
    const manage = await ManageSchedule.open(page)
    await manage.showDaily()
    await page.getByTestId('mycare-date-2026-06-18').click()
    await dose.waitFor()

    await ManageSchedule.open(page)
    await manage.press('Taken 2 days on, 12 days off')
    await page.getByText('21 May 2026 - 4 Jun 2026').waitFor()
    assert.equal(await manage.button('Cycle 2').count(), 0, 'the cycle under way cannot be moved')
    await manage.press('Cycle 3 Starts on 18 Jun 2026')
    await manage.pick('StartDate', '2026-06-21')
    await manage.press(/^Save$/)
    await manage.press('Confirm')

    await manage.button('Add medication').waitFor()
    await page.getByTestId('schedule-daily').click()
    await dose.waitFor({ state: 'detached' })
    await ManageSchedule.open(page)
    await manage.press('Taken 2 days on, 12 days off')
    await manage.button('Cycle 3 Starts on 21 Jun 2026').waitFor()
    await manage.button('Cycle 4 Starts on 5 Jul 2026').waitFor()
    const doses = await carePlan(control).doses('2026-06-17', '2026-07-31')
    assert.deepEqual(
      doses.map(({ date }) => date.slice(5, 10)),
      ['06-21', '06-22', '07-05', '07-06'],
    )
  },
  {
    signedInAs: 'empty',
    // East of UTC, the midnight of the picked day lies on the day before.
    zone: 'Europe/Berlin',
    prepare: (control) =>
      carePlan(control).addMedication({
        name: 'Capecitabine',
        frequency: 'CYCLIC',
        startDate: '2026-05-21',
        schedule: { days: [0, 1], times: ['08:00'] },
        recurringSchedule: { lengthDays: 14, numberOfCycles: 4 },
      }),
  },
)
