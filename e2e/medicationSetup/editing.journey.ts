/*
 * Edits medicines that are already in use and checks that nothing else changes along with them.
 * The prepare option of a journey adds its medicines; the walk then opens them from the schedule,
 * changes fields and saves. The outcome is read from the care plan, and once from the phone's
 * reminders too, while the last journey measures the layout of the form instead. Day counts and
 * pauses are reckoned from Wednesday 17 June 2026.
 */
import { strict as assert } from 'node:assert'

import { Phone } from '@e2e/notifications/pages/Phone'
import { carePlan } from '@e2e/schedule/carePlan'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { journey } from '@e2e/support/journey'
import { MedicationForm } from './pages/MedicationForm'

journey(
  'an edit outlasts a wrong dose and a failing backend; stopping saves no half-made one',
  async ({ page, control }) => {
    const plan = carePlan(control)
    const form = new MedicationForm(page)
    await DailySchedule.open(page)
    await form.open('Tamoxifen')
    await form.pick(form.reminder(0), '08:00')
    await form.pick('Start date', '2026-06-01')
    // The two picks above count as no change, so there is nothing to save.
    assert.equal(await form.button('Save').isDisabled(), true)

    await form.type('Dosage (mg)', '')
    // What the field says as it is left moves the button.
    await page.keyboard.press('Tab')
    await form.save()
    await form.shows('Please enter dosage')
    // The scroll to the top may still be under way when the message appears, so this waits for it.
    await page.waitForFunction(
      () => document.querySelector('[data-testid="MedicationAddView"]')?.scrollTop === 0,
    )
    await form.type('Dosage (mg)', '12,5')
    await form.choose('How many times a day?', '2')
    await form.pick(form.reminder(1), '21:00')

    // The failure comes once. The form must keep the edits meanwhile, since the next save goes out
    // without anything being typed again.
    await control.fail({
      path: '',
      method: 'PATCH',
      status: 400,
      body: { msg: 'Try later' },
      times: 1,
    })
    await form.save()
    await form.shows('Try later')
    await form.save()
    await form.shows('Your changes are saved')
    await form.hasClosed()
    const [edited] = await plan.medications()
    assert.deepEqual([edited.dosage, edited.schedule?.times], ['12.5', ['08:00:00', '21:00:00']])
    const phone = new Phone(page)
    // The list starts in the evening: 08:00 on the 17th gets no reminder any more at the time of
    // this edit.
    await phone.remindsOf('Tamoxifen', ['06-17 21:00', '06-18 08:00', '06-18 21:00'], '2026-06-18')

    await form.open('Tamoxifen')
    await form.type('Dosage (mg)', '999')
    await form.press('I have stopped taking this medication')
    await form.press('Yes, I have stopped')
    await form.hasClosed()
    // The 999 was typed but not saved. Comparing with the whole earlier record shows that stopping
    // sets the end date to today and leaves the dosage at 12.5.
    assert.deepEqual(await plan.medications(), [{ ...edited, endDate: '2026-06-17' }])
    assert.deepEqual(await plan.doses('2026-06-18', '2026-06-30'), [])
    // Without a last day the look covers all later reminders, so only tonight's may be left.
    await phone.remindsOf('Tamoxifen', ['06-17 21:00'])
  },
  {
    signedInAs: 'empty',
    prepare: (control) => carePlan(control).addMedication({ name: 'Tamoxifen' }),
  },
)

journey(
  'a length that counts from today ends no medicine that is being taken',
  async ({ page, control }) => {
    const plan = carePlan(control)
    const form = new MedicationForm(page)
    await DailySchedule.open(page)
    await form.open('Apixaban')
    await form.type('Number of days (optional)', '10')
    // 24 February is day 1, which makes 17 June day 114. A length of 10 would have ended the
    // medicine on 5 March, so it is refused.
    await form.shows('Please count from 24 Feb 2026: today is day 114')
    await form.save()
    await form.shows(/^Something is missing or not right yet/)
    assert.equal((await plan.medications())[0].endDate, null)

    await form.type('Number of days (optional)', '123')
    // Today counts as well: days 114 to 123 are ten. Starting a day later makes today day 113,
    // which leaves eleven and moves the end from 26 to 27 June.
    await form.shows('10 days remaining')
    await form.pick('Start date', '2026-02-25')
    await form.shows('11 days remaining')
    await form.save()
    await form.hasClosed()
    assert.equal((await plan.medications())[0].endDate, '2026-06-27')
  },
  {
    signedInAs: 'empty',
    prepare: (control) =>
      carePlan(control).addMedication({ name: 'Apixaban', startDate: '2026-02-24' }),
  },
)

journey(
  'a medicine in use that is to start on a later day tells that it pauses until then, and keeps its past',
  async ({ page, control }) => {
    const plan = carePlan(control)
    const names = ['Capecitabine', 'Letrozole']
    const form = new MedicationForm(page)
    await DailySchedule.open(page)
    for (const name of names) {
      await form.open(name)
      await form.pick('Start date', '2026-06-22')
      await form.save('There will be no doses of this medication before 22 Jun 2026.')
      await form.hasClosed()
    }
    const due = (await plan.doses('2026-06-15', '2026-06-22')).map(
      ({ medication, date }) => `${date.slice(8, 10)} ${medication.name}`,
    )
    // The 15th and 16th are past and stay, the pause runs from today to the 21st, and the 22nd is
    // the new start. By its old cycle Capecitabine had no dose on the 22nd, which was index 7 of
    // 14 with doses on 0, 1 and 2, so its cycle must have begun anew.
    const days = ['15', '16', '22']
    // The two-digit day leads each text, so sorting gives day first and then name, the order in
    // which the expected list is built.
    assert.deepEqual(
      due.sort(),
      days.flatMap((day) => names.map((name) => `${day} ${name}`)),
    )
  },
  {
    signedInAs: 'empty',
    async prepare(control) {
      const plan = carePlan(control)
      await plan.addMedication({ name: 'Letrozole', startDate: '2026-06-15' })
      await plan.addMedication({
        name: 'Capecitabine',
        frequency: 'CYCLIC',
        startDate: '2026-06-15',
        schedule: { days: [0, 1, 2], times: ['08:00'] },
        recurringSchedule: { lengthDays: 14 },
      })
      for (const dose of await plan.doses('2026-06-15')) await plan.logDose(dose)
    },
  },
)

journey(
  'abroad, a reminder that is changed moves no other dose',
  async ({ page, control }) => {
    const doses = async () =>
      (await carePlan(control).doses('2026-06-22', '2026-06-26')).map(({ date }) => date)
    // Wednesday 02:00 and 20:00 in London are 01:00 and 19:00 UTC in summer. In New York that is
    // 21:00 on Tuesday and 15:00 on Wednesday.
    assert.deepEqual(await doses(), ['2026-06-24T01:00:00.000Z', '2026-06-24T19:00:00.000Z'])
    const form = new MedicationForm(page)
    await DailySchedule.open(page)
    await form.open('Methotrexate')
    // The first dose, at 02:00 in London on 31 December, is still on the 30th in New York, and the
    // form shows the date there.
    await form.button('Start date, 30/12/2025').waitFor()
    // 15:30 in New York is 19:30 UTC. The other dose, which falls on a different local day, must
    // stay at 01:00 UTC.
    await form.pick(form.reminder(1), '15:30')
    await form.save()
    await form.hasClosed()
    assert.deepEqual(await doses(), ['2026-06-24T01:00:00.000Z', '2026-06-24T19:30:00.000Z'])
  },
  {
    signedInAs: 'empty',
    zone: 'America/New_York',
    prepare: (control) =>
      carePlan(control).addMedication({
        name: 'Methotrexate',
        frequency: 'SPECIFIC_DAYS',
        schedule: { days: [2], times: ['02:00', '20:00'] },
        startDate: '2025-12-31',
        timezone: 'Europe/London',
      }),
  },
)

journey(
  'on a small phone the weekdays keep to the margins of the form',
  async ({ page }) => {
    const form = new MedicationForm(page)
    await DailySchedule.open(page)
    await form.open('Senna')
    // The reminder field reaches from margin to margin, so its box serves as the measure.
    const margins = (await page.getByTestId('reminderTime-0').boundingBox())!
    const circles = await page
      .getByTestId(/^SpecificDaysPicker\d$/)
      .locator('> div')
      .all()
    assert.equal(circles.length, 7)
    // The outermost circles speak for the row; less than three pixels beyond either margin is let
    // through.
    for (const circle of [circles[0], circles[6]]) {
      const { x, width } = (await circle.boundingBox())!
      assert.ok(x > margins.x - 3 && x + width < margins.x + margins.width + 3)
    }
  },
  {
    signedInAs: 'empty',
    viewport: { width: 320, height: 568 },
    prepare: (control) =>
      carePlan(control).addMedication({
        name: 'Senna',
        frequency: 'SPECIFIC_DAYS',
        schedule: { days: [0, 1, 2, 3, 4, 5, 6], times: ['08:00'] },
      }),
  },
)
