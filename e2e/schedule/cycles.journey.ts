import { strict as assert } from 'node:assert'

import { MedicationForm } from '@e2e/medicationSetup/pages/MedicationForm'
import { Phone } from '@e2e/notifications/pages/Phone'
import type { Control } from '@e2e/support/Control'
import { journey } from '@e2e/support/journey'
import { carePlan } from './carePlan'
import { DailySchedule } from './pages/DailySchedule'
import { ManageSchedule } from './pages/ManageSchedule'

const addTreatment = (control: Control) =>
  carePlan(control).addMedication({
    name: 'Capecitabine',
    frequency: 'CYCLIC',
    startDate: '2026-05-21',
    schedule: { days: [0, 1], times: ['08:00'] },
    recurringSchedule: { lengthDays: 14, numberOfCycles: 4 },
  })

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
    await manage.shows('Your changes are saved')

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
    prepare: addTreatment,
  },
)

journey(
  'a treatment that is changed from one of its doses keeps its cycles',
  async ({ page, control }) => {
    const plan = carePlan(control)
    const [before] = await plan.medications()
    const schedule = await DailySchedule.open(page)
    await schedule.day('2026-06-18').click()
    const form = new MedicationForm(page)
    await form.open('Capecitabine')
    await form.type('Dosage (mg)', '20')
    await form.save()
    await form.hasClosed()
    assert.deepEqual(await plan.medications(), [{ ...before, dosage: '20' }])
  },
  { signedInAs: 'empty', prepare: addTreatment },
)

journey(
  'a reminder that is answered while a cycle is being moved moves no other medicine',
  async ({ page, control, clock }) => {
    const manage = await ManageSchedule.open(page)
    await manage.press('Taken 2 days on, 12 days off')
    await manage.press('Cycle 3 Starts on 18 Jun 2026')
    await manage.pick('StartDate', '2026-06-21')
    await clock.advanceTo('2026-06-17T11:00+01:00')
    await new Phone(page).pressBanner('Time to take Letrozole')
    await manage.press('Mark as taken')

    await manage.press(/^Save$/)
    await manage.press('Confirm')
    await manage.button('Add medication').waitFor()
    const doses = await carePlan(control).doses('2026-06-17', '2026-07-01')
    assert.deepEqual(
      doses.map(({ medication, date }) => `${medication.name} ${date.slice(5, 10)}`),
      ['Letrozole 06-17', 'Capecitabine 06-21', 'Capecitabine 06-22'],
    )
  },
  {
    signedInAs: 'empty',
    settings: { HIDE_BANNERS: undefined },
    async prepare(control) {
      await addTreatment(control)
      await carePlan(control).addMedication({
        name: 'Letrozole',
        endDate: '2026-06-17',
        schedule: { times: ['11:00'] },
      })
    },
  },
)
