/*
 * Follows reminders from their planning until they are shown, pressed or removed. Doses are added
 * through addDose, the clock is moved to make them due, and Phone tells what is held, whether
 * still to come or on show. What a journey changes through carePlan or control bypasses the app,
 * as if done on another phone; the app learns of it at its next fetch, which a return to it or a
 * look at another day sets off. Such a step therefore has to come before the reminders are
 * expected to change.
 */
import { strict as assert } from 'node:assert'

import type { CalendarDate } from '@/core/time/dates'
import { patients } from '@backend/accounts/patients'
import { signIn, SignInPage, signOut } from '@e2e/accounts/pages/SignInPage'
import { Wizard } from '@e2e/medicationSetup/pages/Wizard'
import { carePlan } from '@e2e/schedule/carePlan'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import type { Control } from '@e2e/support/Control'
import { journey, leaveAndReturn } from '@e2e/support/journey'
import { Phone } from './pages/Phone'

/**
 * Starting and ending on the same day leaves a single dose, so the journeys can count reminders
 * one for one.
 */
const addDose = (control: Control, name: string, day: CalendarDate, time: string) =>
  carePlan(control).addMedication({
    name,
    startDate: day,
    endDate: day,
    schedule: { times: [time] },
  })

async function statusesOn(control: Control, day: string) {
  const doses = await carePlan(control).doses(day)
  return doses.map(({ medication, status }) => `${medication.name} ${status}`).sort()
}

journey(
  'a pressed reminder opens its dose, its appointment, and its group at a cold start',
  async ({ page, control, clock, reopen }) => {
    const phone = new Phone(page)
    const schedule = new DailySchedule(page)
    await page.getByTestId('HomeTab').waitFor()
    // Letrozole, the appointment, Omeprazole and Tamoxifen have one each. Aspirin was skipped
    // beforehand and needs none.
    await phone.holdsCount(4)

    await clock.advanceTo('2026-06-17T11:00+01:00')
    await phone.pressBanner('Time to take Letrozole')
    await schedule.press('Mark as taken')
    await schedule.dose('Letrozole', 'taken').waitFor()
    assert.deepEqual(await statusesOn(control, '2026-06-17'), ['Letrozole LOGGED'])
    await phone.holdsCount(3)

    await clock.advanceTo('2026-06-17T11:50+01:00')
    await phone.pressBanner('appointment at 14:00')
    await schedule.press('Mark as attended')
    await page.getByTestId(/details-appointment-.*SCAN-status_taken/).waitFor()
    await phone.holdsCount(2)

    // Beyond the days that the phone has stored.
    const [{ id }] = await phone.reminders()
    // The app is off the page while the clock passes the due time, so the reminder is opened at a
    // cold start, by the id in the address.
    await page.goto('about:blank')
    await clock.advanceTo('2026-06-29T08:00+01:00')
    const later = new DailySchedule(await reopen(`?reminder=${encodeURIComponent(id)}`))
    await later.press('Mark as taken')
    await later.dose('Omeprazole', 'taken').waitFor()
    // One press logs the whole group due at 08:00 except Aspirin, whose earlier skip must stand.
    assert.deepEqual(await statusesOn(control, '2026-06-29'), [
      'Aspirin SKIPPED',
      'Omeprazole LOGGED',
      'Tamoxifen LOGGED',
    ])
  },
  {
    signedInAs: 'empty',
    settings: { HIDE_BANNERS: undefined },
    // The banners have to be on the page in this journey, as it presses them.
    async prepare(control) {
      const plan = carePlan(control)
      await addDose(control, 'Letrozole', '2026-06-17', '11:00')
      await plan.addAppointment({ startDate: '2026-06-17T13:00:00.000Z' })
      for (const name of ['Aspirin', 'Omeprazole', 'Tamoxifen']) {
        await addDose(control, name, '2026-06-29', '08:00')
      }
      await plan.logDose((await plan.doses('2026-06-29'))[0], { logType: 'SKIPPED' })
    },
  },
)

journey(
  'what the carer logs and adds on another phone changes the reminders with the next look at a day',
  async ({ page, control }) => {
    const plan = carePlan(control)
    const phone = new Phone(page)
    const schedule = await DailySchedule.open(page)
    await phone.remindsOf('Morphine', ['06-17 14:00'])

    await plan.logDose((await plan.doses('2026-06-17'))[0])
    await addDose(control, 'Senna', '2026-06-17', '21:00')
    // Opening another day makes the app fetch, and with that it hears of both changes.
    await schedule.day('2026-06-18').click()
    // An empty name matches any reminder, so this shows that Morphine's has gone as well as that
    // Senna's has come.
    await phone.remindsOf('', ['06-17 21:00'])
  },
  {
    signedInAs: 'empty',
    prepare: (control) => addDose(control, 'Morphine', '2026-06-17', '14:00'),
  },
)

journey(
  'a reminder on show stays until its dose is logged, here or elsewhere',
  async ({ page, control, clock }) => {
    const phone = new Phone(page)
    const schedule = await DailySchedule.open(page)
    await phone.holdsCount(3)
    await clock.advanceTo('2026-06-17T11:01+01:00')

    // The first dose of the day is Aspirin's at 10:58, so its reminder is the one that must go on
    // the return.
    await carePlan(control).logDose((await carePlan(control).doses('2026-06-17'))[0])
    // The schedule comes after the reminders.
    await control.fail({ path: 'current/schedule', delay: 3000 })
    await leaveAndReturn(page)
    await phone.showsOnly('Time to take Letrozole', 'Time to take Senna')
    await control.heal()
    await schedule.card(/Letrozole/).click()
    await schedule.press('Mark as taken')
    await schedule.dose('Letrozole', 'taken').waitFor()
    await phone.showsOnly('Time to take Senna')
  },
  {
    signedInAs: 'empty',
    async prepare(control) {
      await addDose(control, 'Aspirin', '2026-06-17', '10:58')
      await addDose(control, 'Letrozole', '2026-06-17', '10:59')
      await addDose(control, 'Senna', '2026-06-17', '11:00')
    },
  },
)

journey(
  'a return to the app removes the reminder of a dose that was logged on another phone',
  async ({ page, control, clock }) => {
    const phone = new Phone(page)
    await page.getByTestId('HomeTab').waitFor()
    await phone.holdsCount(2)
    await clock.advanceTo('2026-06-17T22:05+01:00')
    await carePlan(control).logDose((await carePlan(control).doses('2026-06-17'))[0])
    // The app has not fetched since the dose was logged elsewhere, so both reminders are still on
    // show.
    await phone.showsOnly('Time to take Aspirin', 'Time to take Letrozole')
    await clock.advanceTo('2026-06-18T07:30+01:00')
    // It is the next morning by now, so the app must look back at yesterday's doses to learn that
    // Aspirin was logged.
    await leaveAndReturn(page)
    await phone.showsOnly('Time to take Letrozole')

    // The same has to work from a tab that does not show the schedule.
    await page.getByTestId('TrackTab').click()
    // A logged dose stays in the list, which puts Letrozole at index 1.
    await carePlan(control).logDose((await carePlan(control).doses('2026-06-17'))[1])
    await leaveAndReturn(page)
    await phone.showsOnly()
  },
  {
    signedInAs: 'empty',
    async prepare(control) {
      await addDose(control, 'Aspirin', '2026-06-17', '22:00')
      await addDose(control, 'Letrozole', '2026-06-17', '22:00')
    },
  },
)

journey(
  'a reminder on show outlasts midnight and a look at another day, but not a change of its time',
  async ({ page, control, clock }) => {
    const plan = carePlan(control)
    const phone = new Phone(page)
    const questionnaire = 'A questionnaire is ready'
    const schedule = await DailySchedule.open(page)
    // One each for the questionnaire, the appointment, Aspirin and Letrozole.
    await phone.holdsCount(4)

    await clock.advanceTo('2026-06-17T22:05+01:00')
    await plan.logDose((await plan.doses('2026-06-17'))[0])
    await schedule.day('2026-06-18').click()
    await phone.showsOnly(
      questionnaire,
      'You have an appointment at 14:00',
      'Time to take Letrozole',
    )
    await clock.advanceTo('2026-06-18T00:20+01:00')
    await leaveAndReturn(page)
    // Past midnight the appointment's reminder goes, since its day is over. The unanswered
    // questionnaire and the dose not yet logged keep theirs.
    await phone.showsOnly(questionnaire, 'Time to take Letrozole')

    const move = (path: string, body?: object) =>
      control.sendAs(patients.empty.email, 'PATCH', `api/v1/current${path}`, body)
    // The time zone changes first, and the schedule is then moved to it. 22:00 in New York is
    // 03:00 in London on the 18th, still ahead of the clock at 00:20, so Letrozole's reminder may
    // no longer be on show.
    await move('', { timezone: 'America/New_York' })
    await move('/update-schedule')
    await schedule.day('2026-06-17').click()
    await phone.showsOnly(questionnaire)
  },
  {
    signedInAs: 'empty',
    async prepare(control) {
      await carePlan(control).addQuestionnaire({ date: '2026-06-17' })
      await carePlan(control).addAppointment({ startDate: '2026-06-17T13:00:00.000Z' })
      await addDose(control, 'Aspirin', '2026-06-17', '21:00')
      await addDose(control, 'Letrozole', '2026-06-17', '22:00')
    },
  },
)

journey(
  'reminders are refused, put off, and allowed a day later',
  async ({ page, context, clock, reopen }) => {
    const questions: string[] = []
    let isAgreed = false
    // The handler reads isAgreed when a dialog appears, so changing it later changes the answers
    // from then on. Only the first line of a question is kept for the comparison.
    context.on('dialog', (dialog) => {
      questions.push(dialog.message().split('\n')[0])
      return isAgreed ? dialog.accept() : dialog.dismiss()
    })
    const wizard = new Wizard(page)
    async function add(name: string) {
      await wizard.begin(name, '20')
      await wizard.takeRegularly('Daily / multiple times a day')
      await wizard.remindAt('20:00')
      // One day only, so that Tamoxifen's dose is over by the time Letrozole is added.
      await wizard.type('Number of days (optional)', '1')
      await wizard.finish()
    }

    await DailySchedule.open(page)
    await add('Tamoxifen')
    await page.getByTestId('SkipPushNotificationsPermission').click()
    assert.deepEqual(await new Phone(page).reminders(), [])

    await clock.advanceTo('2026-06-18T12:00+01:00')
    await leaveAndReturn(page)
    await add('Letrozole')
    // Set before the press, because the press is what brings up the dialogs.
    isAgreed = true
    // Forgets what was asked so far, so that the final check sees only the questions that follow
    // the consent.
    questions.length = 0
    await page.getByTestId('AllowPushNotificationsPermission').click()
    const later = await reopen()
    await later.getByTestId('HomeTab').waitFor()
    // Tamoxifen's one dose was due on the 17th, so Letrozole's on the 18th is the only reminder
    // left to plan.
    await new Phone(later).remindsOf('', ['06-18 20:00'])
    assert.deepEqual(questions, ['Permission required', 'Allow notifications?'])
  },
  { signedInAs: 'empty', settings: { NOTIFICATIONS: 'ask' } },
)

journey(
  'reminders outlast a forced sign-out, but neither another user nor a sign-out by wish',
  async ({ page, control, reopen }) => {
    const phone = new Phone(page)
    await page.getByTestId('HomeTab').waitFor()
    await phone.remindsOf('Tamoxifen', ['06-20 08:00'])

    // Both kinds are revoked, as a valid refresh token could still renew the access and keep the
    // person signed in.
    await control.changeTokens('access', 'revoke')
    await control.changeTokens('refresh', 'revoke')
    await leaveAndReturn(page)
    await new SignInPage(page).continue().waitFor()
    // The sign-in screen is up, yet the reminder must still be held: the medicine is due whether
    // or not the session lasts.
    assert.equal((await phone.reminders()).length, 1)

    // The next user's own schedule would hide whether the sign-in removed them.
    await control.fail({ path: '/notifications', status: 400, body: {} })
    await signIn(page, control)
    assert.deepEqual(await phone.reminders(), [])

    await control.heal()
    const later = await reopen()
    await later.getByTestId('HomeTab').waitFor()
    // The number depends on the schedule of the user who signed in, so it is enough that there are
    // some to lose at the sign-out.
    await new Phone(later).holds(({ length }) => length > 0, true)
    await signOut(later)
    // Nothing on screen tells when the reminders have been removed, so the sign-out gets a moment
    // before the single look.
    await later.waitForTimeout(500)
    assert.deepEqual(await new Phone(later).reminders(), [])
  },
  {
    signedInAs: 'empty',
    prepare: (control) => addDose(control, 'Tamoxifen', '2026-06-20', '08:00'),
  },
)
