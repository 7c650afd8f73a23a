import assert from 'node:assert/strict'

import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { ManageSchedule } from '@e2e/schedule/pages/ManageSchedule'
import { retry } from './support/retry'
import { tour } from './support/tour'
import type { Tour } from './support/tour'

const closeModal = async ({ page }: Tour) => {
  await page.getByTestId(/ModalCloseButton$/).click()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
}

async function seeOpenItems(stops: Tour, schedule: DailySchedule) {
  const { page, look } = stops
  await schedule.press('Log all, 08:00')
  await look('open group', page.getByRole('checkbox', { name: 'Omeprazole' }))
  await closeModal(stops)

  await schedule.card('Blood test').click()
  await look('appointment', page.getByTestId('noteLabel'))
  await schedule.press('Edit a note')
  await look('note of an appointment', page.getByTestId('editNote'))
  await closeModal(stops)

  await schedule.dose('Capecitabine', 'logged').first().click()
  await look('open dose', schedule.timeField())
  await schedule.press('Mark as skipped')
  await page.getByRole('radio', { name: 'Other' }).click()
  await look('reason for skipping', page.getByRole('radio'))
  await schedule.press('Confirm')
  await look('note on skipping', page.getByLabel('Reason for skipping'))
  await closeModal(stops)
}

async function seeLoggedItems(stops: Tour, schedule: DailySchedule) {
  const { page, look, reach, untroubled } = stops
  await untroubled(async () => {
    await schedule.dose('Capecitabine', 'logged').first().click()
    await schedule.press('Mark as skipped')
    await page.getByRole('radio', { name: /side effects/i }).click()
    await schedule.press('Confirm')
    await schedule.dose('Capecitabine', 'skipped').waitFor()
  })
  await look('concern after a skip', page.getByTestId('SkipConcern_ModalCloseButton'))
  await closeModal(stops)
  await schedule.dose('Capecitabine', 'skipped').click()
  await look('skipped dose', page.getByRole('button', { name: 'Un-skip' }))
  await closeModal(stops)

  await reach('today with logs', schedule.card('Edit all'), async () => {
    await schedule.press('Log all, 08:00')
    await schedule.press('Mark as taken')
  })
  await schedule.press('Edit all, 08:00')
  await look('taken group', page.getByRole('button', { name: 'Un-take all' }))
  await closeModal(stops)
  await schedule.dose('Omeprazole', 'taken').click()
  await look('taken dose', page.getByRole('button', { name: 'Un-take', exact: true }))
  await closeModal(stops)
}

tour('the days of the schedule', async (stops) => {
  const { page, look, isEmpty, isTroubled } = stops
  const schedule = await DailySchedule.open(page)
  await look('today', schedule.list())
  await schedule.day('2026-06-16').click()
  await look('yesterday', page.getByText('Recorded on Tue'))
  const failure = schedule.list().getByTestId('loadFailure')
  assert.equal(await failure.isVisible(), isTroubled, 'an unknown day is not an empty one')
  await retry(stops)
  if (isTroubled) await look('yesterday, fetched after all', schedule.card('Omeprazole'))
  await schedule.day('2026-06-18').click()
  await look('tomorrow', page.getByText('Upcoming schedule for Thu'))
  await schedule.day('2026-06-17').click()
  await schedule.restsOn('Today')

  await schedule.press('Add to your schedule')
  await look('menu for adding', page.getByTestId('AddScheduleItemView'))
  await page.getByTestId('CancelAddScheduleItem').click()
  if (isEmpty) return
  await seeOpenItems(stops, schedule)
  await seeLoggedItems(stops, schedule)
})

tour(
  'the schedule of a newcomer',
  async ({ page, look, isEmpty }) => {
    const schedule = await DailySchedule.open(page)
    await look('hint', isEmpty ? page.getByTestId('myCareHint') : schedule.list())
    await schedule.swipe(9)
    await look('far from today', page.getByTestId('goToTodayRight'))
  },
  { stored: { myCare: { showHint: true } } },
)

async function seeAppointments({ page, look, isEmpty }: Tour, manage: ManageSchedule) {
  await manage.press('Add appointment')
  await look('new appointment', page.getByTestId('AddAppointmentForm'))
  await page.getByTestId('AppointmentTypeField').click()
  await look('types of appointment', page.getByRole('radio', { name: 'Other' }))
  await page.getByRole('radio', { name: 'Blood test' }).click()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await page.getByTestId('AppointmentQuestionsField').click()
  await page.getByRole('checkbox').nth(1).click()
  await look('questions for the doctor', page.getByRole('checkbox'))
  await page.getByTestId('AppointmentQuestionsSelectButton').click()
  await manage.press('Add more details')
  await look('details of an appointment', page.getByLabel('With whom?'))
  await manage.press(/^Back$/)
  if (isEmpty) return

  await manage.press('Nurse Appointment')
  await look('appointment to edit', manage.button(/^Delete this appointment/))
  await manage.press(/^Delete this appointment/)
  await look('deleting an appointment', manage.button('Keep this appointment'))
  await manage.press('Keep this appointment')
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await manage.press(/^Back$/)

  await manage.seeAll('appointments')
  await manage.press(/Attended Oncologist/)
  await look('past appointment', manage.button('Go back to Appointments'))
  await manage.press('Go back to Appointments')
  await manage.press('Back to Manage schedule')
}

tour('managing the schedule', async (stops) => {
  const { page, look, isEmpty, isTroubled } = stops
  const manage = await ManageSchedule.open(page)
  await look('overview', manage.button('Add medication'))
  for (const list of ['medications', 'appointments'] as const) {
    await manage.seeAll(list)
    await look(`all ${list}`, manage.button('Back to Manage schedule'))
    assert.equal(await page.getByText(`You have no current ${list}`).isVisible(), isEmpty)
    await manage.press('Back to Manage schedule')
  }
  if (isTroubled) {
    await look('overview, on returning', manage.button('Retry'))
    await retry(stops)
    await look('overview, fetched after all', manage.button('Nurse Appointment'))
  }
  await seeAppointments(stops, manage)
  if (isEmpty) return

  await manage.seeAll('medications')
  await manage.press('Amoxicillin')
  await look('completed medication', manage.button('Go back to My medications'))
  await manage.press('Go back to My medications')
  await manage.press('Back to Manage schedule')

  await manage.press('Capecitabine, 1500mg')
  await look('cycles', manage.button('Cycle 5'))
  await manage.press('Cycle 5')
  await look('cycle to move', page.getByTestId('StartDateField'))
  await manage.press(/^Save$/)
  await look('moving a cycle', manage.button('Confirm'))
})
