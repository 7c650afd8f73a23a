/*
 * Drives the wizard through adding medicines daily, at intervals, in cycles, on weekdays and as
 * needed, and checks what comes of it. The times of regular medicines go through isDueAt, which
 * reads the doses from the care plan and then waits for the phone to hold the same times. The
 * expected dates lean on the day being Wednesday 17 June 2026. Medicines added within a journey
 * stay there for its later steps, so the checks pick out one by name.
 */
import { strict as assert } from 'node:assert'

import { formatTimeWithTimezone } from '@/core/time/zones'
import { inLondon, Phone } from '@e2e/notifications/pages/Phone'
import { carePlan } from '@e2e/schedule/carePlan'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import type { Journey } from '@e2e/support/journey'
import { journey } from '@e2e/support/journey'
import { eventsOf, waitForTold } from '@e2e/support/told'
import { Wizard } from './pages/Wizard'

const options = { signedInAs: 'empty' } as const

/** The schedule and the phone's reminders agree on these times, from today, a Wednesday, until a day. */
async function isDueAt(
  { page, control }: Pick<Journey, 'page' | 'control'>,
  name: string,
  lastDay: string,
  times: string[],
) {
  const doses = await carePlan(control).doses('2026-06-17', lastDay)
  // The span can hold doses of other medicines too. What is left is compared in order, so the
  // expected times are listed from the earliest on.
  const ofMedicine = doses.filter(({ medication }) => medication.name === name)
  assert.deepEqual(
    ofMedicine.map(({ date }) => inLondon(date)),
    times,
  )
  // The doses above are read once, but the phone plans its reminders only after a fetch, so this
  // step waits for them to agree.
  await new Phone(page).remindsOf(name, times, lastDay)
}

journey(
  'a daily medicine and one at intervals are due as their summaries say',
  async ({ page, control }) => {
    const schedule = await DailySchedule.open(page)
    const wizard = new Wizard(page)

    // A decimal comma and a trailing zero are accepted: 1,50 comes back as 1.5 in the summary.
    await wizard.begin('Dexamethasone', '1,50', 'ml')
    await wizard.takeRegularly('Daily / multiple times a day')
    await wizard.remindAt('11:00', '20:30')
    await wizard.type('Number of days (optional)', '12345')
    await wizard.shows("Can't be more than 9999")
    assert.ok(await wizard.button('Done').isDisabled())
    await wizard.type('Number of days (optional)', '2')
    // One refusal, then the backend answers again. The refused attempt must keep the answers, so
    // the summary is read once more before the second press.
    await control.fail({ path: '/medications', method: 'POST', status: 422, body: {}, times: 1 })
    await wizard.press('Done')
    await wizard.shows(/your input is incorrect/)
    await wizard.summarises(
      'Dexamethasone, 1.5 ml per dose, Daily, 2 times a day (11:00 and 20:30), 2 days',
    )
    // A double click must add one medicine; a second copy would double the times compared below.
    await wizard.button('Done').dblclick()
    await wizard.hasClosed()
    // nth counts from zero, so this waits for a second card: the day has one for 11:00 and one for
    // 20:30.
    await schedule.card('Dexamethasone').nth(1).waitFor()
    // Two days include the first, so doses fall on the 17th and 18th. Looking as far as the 30th
    // shows that none follow.
    await isDueAt({ page, control }, 'Dexamethasone', '2026-06-30', [
      '06-17 11:00',
      '06-17 20:30',
      '06-18 11:00',
      '06-18 20:30',
    ])

    await wizard.begin('Goserelin', '3.6')
    await wizard.takeRegularly('Every X days/weeks/months')
    await wizard.turnWheel('How often?', 'Every month')
    await wizard.remindAt('09:00')
    await wizard.summarises('Goserelin, 3.6 mg per dose, Every month, 1 time a day (09:00)')
    // Monthly doses keep to the day of the start date: from 20 June they fall on 20 July and 20
    // August as well.
    await wizard.pick('Start date', '2026-06-20')
    await wizard.finish()
    await isDueAt({ page, control }, 'Goserelin', '2026-08-31', [
      '06-20 09:00',
      '07-20 09:00',
      '08-20 09:00',
    ])
  },
  options,
)

journey(
  'a medicine whose answer was lost is saved without an error, and due once',
  async ({ page, control }) => {
    await DailySchedule.open(page)
    const wizard = new Wizard(page)
    await wizard.begin('Letrozole', '2.5')
    await wizard.takeRegularly('Daily / multiple times a day')
    await wizard.remindAt('20:30')
    // The request takes effect although its answer is a 504. The wizard must still close, and a
    // retry must not add a second copy, which would show as a doubled 20:30 on both days.
    const lostAnswer = { status: 504, times: 1, isCarriedOut: true }
    await control.fail({ path: '/medications', method: 'POST', ...lostAnswer })
    await wizard.finish()
    await isDueAt({ page, control }, 'Letrozole', '2026-06-18', ['06-17 20:30', '06-18 20:30'])
  },
  options,
)

journey(
  'a custom cycle is saved with its days, and one given up for weekdays leaves none',
  async (walk) => {
    const { page, control } = walk
    const schedule = await DailySchedule.open(page)
    const wizard = new Wizard(page)

    await wizard.begin('Capecitabine', '500')
    await wizard.takeInCycles('Custom cycle days')
    await wizard.type('Days in one cycle', '2.5')
    await wizard.shows('Number of days must be a whole number')
    await wizard.type('Days in one cycle', '28')
    await wizard.tick('2', '28')
    // A new length drops the days ticked before, not only day 28, which no longer exists: day 2
    // would otherwise give a dose on 18 June.
    await wizard.type('Days in one cycle', '10')
    await wizard.tick('1', '9')
    await wizard.remindAt('12:00')
    await wizard.summarises(
      'Capecitabine, 500 mg per dose, Custom cycle days, 1 time a day (12:00)',
    )
    await wizard.type('Number of cycles (optional)', '2')
    await wizard.finish()
    await schedule.card('Capecitabine').waitFor()
    // With 17 June as day 1, day 9 is 25 June. The second cycle of ten days starts on 27 June and
    // reaches its day 9 on 5 July; after two cycles nothing more is due.
    await isDueAt({ page, control }, 'Capecitabine', '2026-07-31', [
      '06-17 12:00',
      '06-25 12:00',
      '06-27 12:00',
      '07-05 12:00',
    ])

    await wizard.begin('Methotrexate', '10')
    await wizard.takeInCycles('21 days on, 7 days off')
    await wizard.choose('How many times a day?', '1')
    await wizard.next()
    // The times have not been filled in yet, so the summary ends without them.
    await wizard.summarises('Methotrexate, 10 mg per dose, 21 days on, 7 days off, 1 time a day')
    await wizard.press('Back')
    await wizard.answerCycles('No')
    // The answers given for the cycle no longer count, so the way on is closed until the questions
    // for regular use are answered.
    assert.equal(await wizard.button('Next').isDisabled(), true)
    await wizard.choose('Frequency', 'Specific days of week')
    await wizard.shows('Please select at least one day')
    await wizard.tick('Friday')
    await wizard.remindAt('18:00')
    await wizard.summarises('Methotrexate, 10 mg per dose, Every Friday, 1 time a day (18:00)')
    await wizard.finish()
    await isDueAt({ page, control }, 'Methotrexate', '2026-06-30', ['06-19 18:00', '06-26 18:00'])

    // Events arrive some time after the presses that cause them. The checks below all read the one
    // state that this wait returns.
    const told = await waitForTold(
      walk,
      (heard) => eventsOf(heard, 'addDurationMedicationDays').length > 0,
    )
    const heardOf = (event: string, property: string) =>
      eventsOf(told, event).map((one) => one[property])
    assert.deepEqual(heardOf('unitScreenSubmit', 'Dosage'), ['500', '10'])
    // Three answers for two medicines: Methotrexate's screen was submitted again after going back.
    // Its times were submitted only once, since the first visit to them ended with Back.
    assert.deepEqual(heardOf('cyclicalScreenSubmit', 'Cyclical'), ['Yes', 'Yes', 'No'])
    assert.deepEqual(heardOf('reminderTimesScreenSubmit', 'Times'), [['12:00'], ['18:00']])
    assert.deepEqual(heardOf('addDurationMedicationCycles', 'Number of cycles'), ['2'])
  },
  { ...options, withAnalytics: true },
)

journey(
  'the wizard asks before it is left, by its link, the back key, a tab or a link from outside',
  async ({ page, control }) => {
    await DailySchedule.open(page)
    const wizard = new Wizard(page)
    // Staying must also keep what was typed, so the dosage is read again after each attempt to
    // leave.
    const stay = async () => {
      await wizard.press('Continue adding')
      assert.equal(await page.getByTestId('DosageNumberInput').inputValue(), '20')
    }

    await wizard.openMenu('AddMedicationButton')
    await wizard.find('Tamoxifen')
    await wizard.type('Dosage', '20')
    await wizard.press('Cancel')
    await stay()
    await page.keyboard.press('Escape')
    await stay()
    await page.getByTestId('TrackTab').click()
    await stay()
    await new Phone(page).openLink('ostiva://log')
    await stay()
    await page.getByTestId('ScheduleTab').click()
    await wizard.press('Yes, cancel adding')
    await wizard.hasClosed()

    await wizard.openMenu('AddMedicationButton')
    await wizard.find('Letrozole')
    // Only a name has been chosen this time, and leaving must still bring up the question.
    await wizard.summarises('Letrozole')
    await page.getByTestId('HomeTab').click()
    await wizard.press('Yes, cancel adding')
    await DailySchedule.open(page)
    await wizard.hasClosed()
    assert.deepEqual(await carePlan(control).medications(), [])
  },
  options,
)

journey(
  'an as-needed medicine is added with its first dose, and logged again by the shortcut',
  async ({ page, control }) => {
    const schedule = await DailySchedule.open(page)
    const wizard = new Wizard(page)

    await wizard.openMenu('LogAsRequiredButton')
    await wizard.shows('Type the name of the as required medication you have taken')
    await wizard.find('Morphine')
    await wizard.type('Dosage', '2,5')
    await wizard.turnWheel('Select unit', 'ml')
    await wizard.pick('Time it was taken', '07:15')
    // This second time does not take hold: the dose ends up logged at 07:15, as the last check
    // shows.
    await wizard.pick('Time it was taken', '15:00')
    await wizard.finish('Add')
    await schedule.card('Morphine').waitFor()

    await wizard.openMenu('LogAsRequiredButton')
    await wizard.press('Add new as required medication')
    await wizard.press('Back to My schedule')
    await wizard.openMenu('LogAsRequiredButton')
    await page
      .getByTestId('ViewAsRequiredMedications')
      .getByRole('button', { name: /^Morphine ?, 2.5 ml/ })
      .click()
    await schedule.pickTime('09:45')
    await wizard.press('Take medication')
    await schedule.shows('Taken at 09:45')
    await schedule.card('Morphine').nth(1).waitFor()

    const doses = await carePlan(control).doses('2026-06-17')
    // A dose without a log would appear here as an empty entry and fail the comparison, so this
    // also proves that both were logged.
    assert.deepEqual(
      doses.map(({ log }) => log && formatTimeWithTimezone(log.date, 'Europe/London')),
      ['07:15', '09:45'],
    )
  },
  options,
)
