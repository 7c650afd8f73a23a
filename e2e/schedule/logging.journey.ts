import assert from 'node:assert/strict'
import type { Locator } from 'playwright-core'

import { signIn, signOut } from '@e2e/accounts/pages/SignInPage'
import type { Control } from '@e2e/support/Control'
import { pressTwice } from '@e2e/support/heldTime'
import { leadsToTheEnd, SMALL_PHONE } from '@e2e/support/inSight'
import { journey, leaveAndReturn, readMessage } from '@e2e/support/journey'
import { carePlan } from './carePlan'
import { DailySchedule } from './pages/DailySchedule'

const TODAY = '2026-06-17'
const YESTERDAY = '2026-06-16'

const NOTE =
  'Swallow whole with water, within 30 minutes of a meal. Not with grapefruit, and two hours after antacids.'

const taking = (...names: string[]) => ({
  signedInAs: 'empty' as const,
  prepare: async (control: Control) => {
    for (const name of names) await carePlan(control).addMedication({ name })
  },
})

const addOndansetron = (control: Control) =>
  carePlan(control).addMedication({
    name: 'Ondansetron',
    frequency: 'AS_NEEDED',
    schedule: undefined,
  })

/** The minute of each log of a day, in UTC, by the medication's name. */
async function logsOf(control: Control, day: string) {
  const doses = await carePlan(control).doses(day)
  return Object.fromEntries(
    doses.flatMap(({ medication, log }) =>
      log ? [[medication.name, new Date(log.date).toISOString().slice(0, 16)]] : [],
    ),
  )
}

journey(
  'the button for many doses is in sight in large text on a small phone, and an arrow leads to the last dose',
  async ({ page }) => {
    const schedule = await DailySchedule.open(page)
    await schedule.press('Log all, 08:00')
    const modal = page.getByRole('dialog')
    await leadsToTheEnd(modal, 'Mark as taken', modal.getByRole('checkbox').last())
  },
  {
    ...taking('Anastrozole', 'Bisoprolol', 'Capecitabine', 'Letrozole', 'Omeprazole'),
    ...SMALL_PHONE,
  },
)

journey(
  'a dose is taken late, given another time and taken back; another is skipped and taken after all',
  async ({ page, control, reopen }) => {
    let schedule = await DailySchedule.open(page)
    await schedule.dose('Letrozole', 'missed').click()
    await schedule.pickTime('09:15')
    await schedule.press('Mark as taken')
    await schedule.shows('(taken at 09:15)')

    await schedule.dose('Letrozole', 'taken').click()
    await schedule.shows('Taken at 09:15; 10mg')
    await schedule.press('Edit this log')
    await schedule.pickTime('09:40')
    await schedule.press('Save')
    await schedule.shows('(taken at 09:40)')

    await schedule.dose('Omeprazole', 'missed').click()
    await schedule.press('Mark as skipped')
    await page.getByRole('radio', { name: 'Other' }).click()
    await schedule.press('Confirm')
    await page.getByLabel('Reason for skipping').fill('Slept in 😴')
    await schedule.press('Confirm')
    await schedule.press('Continue')
    await schedule.dose('Omeprazole', 'skipped').waitFor()

    schedule = await DailySchedule.open(await reopen())
    await schedule.shows('(taken at 09:40)')
    await schedule.dose('Letrozole', 'taken').click()
    await schedule.press('Un-take')
    await schedule.dose('Letrozole', 'missed').waitFor()

    // The new log is ready while the old one is still being removed.
    await control.fail({ method: 'DELETE', path: '/log', delay: 1000 })
    await schedule.dose('Omeprazole', 'skipped').click()
    await schedule.shows('Reason: Slept in')
    await schedule.press('Un-skip')
    await schedule.press('Mark as taken')
    await schedule.shows('(taken at 08:00)')
    assert.deepEqual(await logsOf(control, TODAY), { Omeprazole: `${TODAY}T07:00` })
  },
  taking('Letrozole', 'Omeprazole'),
)

journey(
  "the modal of last night's dose says so in the morning, and takes a time of either day",
  async ({ page, control, clock }) => {
    const schedule = await DailySchedule.open(page)
    await schedule.dose('Letrozole', 'logged').click()
    await schedule.button('Mark as taken').waitFor()
    await clock.advanceTo(`${TODAY}T08:10+01:00`)
    await leaveAndReturn(page)
    await schedule.shows('Scheduled for 22:00 on 16 Jun')
    await schedule.reads('22:00pm on 16 Jun')
    await schedule.pickTime('08:10')
    await schedule.reads('08:10am today')
    await schedule.pickTime('00:20')
    await schedule.reads('00:20am today')
    await schedule.press('Mark as taken')

    await schedule.day(YESTERDAY).click()
    await schedule.shows('(taken at 00:20)')
    assert.deepEqual(await logsOf(control, YESTERDAY), { Letrozole: `${YESTERDAY}T23:20` })
  },
  {
    signedInAs: 'empty',
    startsAt: `${YESTERDAY}T21:55+01:00`,
    prepare: (control) =>
      carePlan(control).addMedication({ name: 'Letrozole', schedule: { times: ['22:00'] } }),
  },
)

journey(
  'a group is logged but for one dose, given another time and taken back',
  async ({ page, control }) => {
    const schedule = await DailySchedule.open(page)
    await schedule.press('Log all, 08:00')
    await page.getByRole('checkbox', { name: 'Aspirin' }).click()
    await schedule.pickTime('08:20')
    await schedule.press('Mark as taken')
    await schedule.shows('(taken at 08:20)')
    await schedule.dose('Aspirin', 'missed').waitFor()

    await schedule.press('Edit all, 08:00')
    await schedule.press('Edit this log')
    await schedule.pickTime('08:45')
    await schedule.press('Save')
    await schedule.shows('(taken at 08:45)')
    const time = `${TODAY}T07:45`
    assert.deepEqual(await logsOf(control, TODAY), { Letrozole: time, Omeprazole: time })

    await schedule.press('Edit all, 08:00')
    await schedule.press('Un-take all')
    await schedule.dose('Letrozole', 'missed').waitFor()
    assert.deepEqual(await logsOf(control, TODAY), {})
  },
  taking('Aspirin', 'Letrozole', 'Omeprazole'),
)

journey(
  'a group of which another phone has logged one dose comes back with the others, as they were entered',
  async ({ page, control }) => {
    const schedule = await DailySchedule.open(page)
    await schedule.dose('Letrozole', 'missed').waitFor()
    const plan = carePlan(control)
    const [aspirin] = await plan.doses(TODAY)
    await plan.logDose(aspirin)

    await schedule.press('Log all, 08:00')
    await page.getByRole('checkbox', { name: 'Omeprazole' }).click()
    await schedule.pickTime('08:20')
    await schedule.press('Mark as taken')
    await schedule.shows(/^Some of these doses had already been logged/)
    await schedule.reads('08:20am today')
    assert.equal(await page.getByRole('checkbox').count(), 1)
    await schedule.press('Mark as taken')
    await schedule.shows('(taken at 08:20)')
    await schedule.dose('Omeprazole', 'missed').waitFor()
    assert.equal((await logsOf(control, TODAY)).Letrozole, `${TODAY}T07:20`)
  },
  taking('Aspirin', 'Letrozole', 'Omeprazole'),
)

journey(
  'in large text a dosing note can be read whole on its card, and where its dose is logged',
  async ({ reopen }) => {
    const inLargeText = await reopen('/?text=1.5')
    const schedule = await DailySchedule.open(inLargeText)
    const readWhole = async (place: string) => {
      const note = inLargeText.getByTestId(place).getByText(NOTE)
      await note.waitFor()
      assert.ok(
        await note.evaluate(({ scrollHeight, clientHeight }) => scrollHeight <= clientHeight),
      )
    }
    await readWhole('scheduleContainer')
    await schedule.dose('Capecitabine', 'missed').click()
    await readWhole('Log')
  },
  {
    signedInAs: 'empty',
    prepare: (control) => carePlan(control).addMedication({ name: 'Capecitabine', notes: NOTE }),
  },
)

journey(
  'a time that is rounded up means now: the dose of ten in the evening is not taken yesterday',
  async ({ page, control }) => {
    const schedule = await DailySchedule.open(page)
    await schedule.dose('Letrozole', 'logged').click()
    await schedule.pickTime('22:00')
    await schedule.reads('21:58pm today')
    await schedule.press('Mark as taken')
    await schedule.dose('Letrozole', 'taken').waitFor()
    assert.deepEqual(await logsOf(control, TODAY), { Letrozole: `${TODAY}T20:58` })
  },
  {
    signedInAs: 'empty',
    startsAt: `${TODAY}T21:58+01:00`,
    prepare: (control) =>
      carePlan(control).addMedication({ name: 'Letrozole', schedule: { times: ['22:00'] } }),
  },
)

journey(
  'an as-needed dose is logged for yesterday evening, west of UTC',
  async ({ page, control }) => {
    const schedule = await DailySchedule.open(page)
    await schedule.day(YESTERDAY).click()
    await schedule.shows('Recorded on Tue, 16 of June')
    await schedule.press('Add to your schedule')
    await schedule.press('Ondansetron, 10 mg')
    await schedule.pickTime('22:30')
    await schedule.press('Take medication')

    await schedule.shows('(taken at 22:30)')
    await schedule.shows('As required medication')
    await schedule.restsOn('Tue16Jun')
    assert.deepEqual(await logsOf(control, YESTERDAY), { Ondansetron: `${TODAY}T05:30` })
  },
  {
    signedInAs: 'empty',
    zone: 'America/Los_Angeles',
    startsAt: `${TODAY}T00:10-07:00`,
    prepare: addOndansetron,
  },
)

journey(
  'an as-needed dose that is logged just after midnight is not put on the day before',
  async ({ page, control, clock }) => {
    const schedule = await DailySchedule.open(page)
    await clock.advanceTo(`${TODAY}T00:04+01:00`)
    await schedule.shows("It's 00:04 now")
    await schedule.press('Add to your schedule')
    await schedule.press('Ondansetron, 10 mg')
    await schedule.press('Take medication')
    await schedule.shows('(taken at 00:04)')
    await schedule.restsOn('Today17Jun')
    assert.deepEqual(await logsOf(control, TODAY), { Ondansetron: `${YESTERDAY}T23:04` })
  },
  { signedInAs: 'empty', startsAt: `${YESTERDAY}T23:58+01:00`, prepare: addOndansetron },
)

journey(
  'an as-needed dose keeps the evening for which its modal was filled in, though it is saved in the morning',
  async ({ page, control, clock }) => {
    const schedule = await DailySchedule.open(page)
    await schedule.press('Add to your schedule')
    await schedule.press('Ondansetron, 10 mg')
    await schedule.pickTime('20:30')
    await clock.advanceTo(`${TODAY}T08:10+01:00`)
    await leaveAndReturn(page)
    await schedule.reads('20:30pm on 16 Jun')
    await schedule.press('Take medication')
    await schedule.shows('(taken at 20:30)')
    await schedule.restsOn('Tue16Jun')
    assert.deepEqual(await logsOf(control, YESTERDAY), { Ondansetron: `${YESTERDAY}T19:30` })
  },
  { signedInAs: 'empty', startsAt: `${YESTERDAY}T21:00+01:00`, prepare: addOndansetron },
)

journey(
  'a past appointment is given a note and attended',
  async ({ page, control }) => {
    const schedule = await DailySchedule.open(page)
    await schedule.day(YESTERDAY).click()
    await schedule.card('Scan').click()
    await schedule.shows('Scheduled for 14:00 on 16 Jun')
    await schedule.press('Edit a note')
    await page.getByTestId('editNote').fill('Results on Friday')
    await control.fail({ method: 'PATCH', path: '', status: 500, times: 1 })
    await schedule.press('Save')
    await schedule.shows(/don’t know whether this worked/)
    await readMessage(page)
    await schedule.press('Save')
    await schedule.card('Results on Friday').waitFor()
    await schedule.press('Mark as attended')
    await page.getByTestId(/details-appointment-.*SCAN-status_taken/).waitFor()

    const [{ status, notes }] = await carePlan(control).appointments()
    assert.deepEqual({ status, notes }, { status: 'LOGGED', notes: 'Results on Friday' })
  },
  {
    signedInAs: 'empty',
    prepare: (control) => carePlan(control).addAppointment({ startDate: `${YESTERDAY}T13:00:00Z` }),
  },
)

journey(
  'a second press on "Save" of a note does not attend the appointment, which lies there then',
  async ({ page, control }) => {
    const schedule = await DailySchedule.open(page)
    await schedule.card('Scan').click()
    const field = page.getByTestId('editNote')
    for (const note of ['Fasting', '']) {
      await pressTwice(page, schedule.button('Edit a note'), field)
      await field.pressSequentially(note)
      await pressTwice(page, schedule.button('Save'), schedule.button('Mark as attended'), 800)
    }
    const [{ status, notes }] = await carePlan(control).appointments()
    assert.deepEqual({ status, notes }, { status: 'SCHEDULED', notes: 'Fasting' })
  },
  {
    signedInAs: 'empty',
    isImpatient: true,
    prepare: (control) => carePlan(control).addAppointment({ startDate: `${TODAY}T08:00:00Z` }),
  },
)

journey(
  'a press beside a note or a reason that is being written only leaves its field; Back closes it',
  async ({ page }) => {
    const schedule = await DailySchedule.open(page)
    const staysOpen = async (field: Locator) => {
      await field.fill('Slept in')
      for (const isFocused of [true, false]) {
        assert.equal(await field.evaluate((node) => node === document.activeElement), isFocused)
        await page.mouse.click(5, 5)
      }
      assert.equal(await field.inputValue(), 'Slept in')
      await page.keyboard.press('Escape')
      await field.waitFor({ state: 'hidden' })
    }
    await schedule.card('Scan').click()
    await schedule.press('Edit a note')
    await staysOpen(page.getByTestId('editNote'))

    await schedule.dose('Letrozole', 'missed').click()
    await schedule.press('Mark as skipped')
    await page.getByRole('radio', { name: 'Other' }).click()
    await schedule.press('Confirm')
    await staysOpen(page.getByLabel('Reason for skipping'))
  },
  {
    signedInAs: 'empty',
    async prepare(control) {
      await carePlan(control).addMedication({ name: 'Letrozole' })
      await carePlan(control).addAppointment({ startDate: `${TODAY}T08:00:00Z` })
    },
  },
)

journey(
  'a log that fails says so and can be tried again; the next user sees nothing of the plan',
  async ({ page, control }) => {
    const schedule = await DailySchedule.open(page)
    await control.fail({ method: 'POST', path: '/log', status: 500, delay: 700, times: 1 })
    await schedule.dose('Tamoxifen', 'missed').click()
    await schedule.press('Mark as taken')
    assert.ok(await schedule.dose('Tamoxifen', 'logging').isDisabled())
    await schedule.shows(/don’t know whether your dose was saved/)

    await schedule.dose('Tamoxifen', 'missed').click()
    await schedule.press('Mark as taken')
    await schedule.dose('Tamoxifen', 'taken').waitFor()

    await signOut(page)
    // Without an answer, the list shows whatever the phone has kept.
    await control.fail({ path: '/current/schedule', status: 500 })
    await signIn(page, control)
    await DailySchedule.open(page)
    await page.getByTestId('schedule-time-now').waitFor()
    assert.equal(await page.getByText('Tamoxifen').count(), 0)
  },
  taking('Tamoxifen'),
)
