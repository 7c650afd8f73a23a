import { strict as assert } from 'node:assert'
import type { Page } from 'playwright-core'

import { patients } from '@backend/accounts/patients'
import { weeklyCheckIn } from '@backend/questionnaires/specs'
import { CoursesPage } from '@e2e/courses/pages/CoursesPage'
import { readProgress } from '@e2e/courses/storedProgress'
import { MedicationForm } from '@e2e/medicationSetup/pages/MedicationForm'
import { Wizard } from '@e2e/medicationSetup/pages/Wizard'
import { CustomQuestionnaire } from '@e2e/questionnaires/pages/CustomQuestionnaire'
import { storedAnswers } from '@e2e/questionnaires/storedAnswers'
import { carePlan } from '@e2e/schedule/carePlan'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { ManageSchedule } from '@e2e/schedule/pages/ManageSchedule'
import { pressTwice } from '@e2e/support/heldTime'
import { journey } from '@e2e/support/journey'
import { DailyLog } from '@e2e/tracking/pages/DailyLog'
import { Symptoms } from '@e2e/tracking/pages/Symptoms'
import { readLogs, seedLogs } from '@e2e/tracking/storedLogs'

const CALM = 1200
const deletion = (page: Page) => page.getByRole('button', { name: /^Yes, delete/ })

journey(
  'a double press on "Next" does not save a medicine whose last step nobody has seen',
  async ({ page, control }) => {
    await DailySchedule.open(page)
    const wizard = new Wizard(page)
    await wizard.begin('Dexamethasone', '1,50', 'ml')
    await wizard.takeRegularly('Daily / multiple times a day')
    await wizard.choose('How many times a day?', '1')
    await wizard.next()
    await wizard.pick('Reminder 1', '08:00')
    await pressTwice(page, wizard.button('Next'), wizard.button('Done'))
    assert.deepEqual(await carePlan(control).medications(), [])
    await wizard.finish()
  },
  { signedInAs: 'empty' },
)

const optional = ['about', 'help', 'more'].map((id, place) => ({
  ...weeklyCheckIn.questions.find((question) => question.id === id)!,
  index: place + 1,
}))

journey(
  'a double press on "Next" skips no question',
  async ({ page, control }) => {
    const form = new CustomQuestionnaire(page)
    await form.openFromSchedule('Weekly check-in')
    await form.press('Start')
    await form.asks('Before you start')
    const second = page.getByRole('heading', { name: 'What would you like help with?' })
    await pressTwice(page, form.button('Next'), second)
    const answered = (await storedAnswers(control)).answers.map(({ questionId }) => questionId)
    assert.deepEqual(answered, ['about'])
    await form.nextTo('Is there anything else to tell us?')
  },
  {
    signedInAs: 'empty',
    async prepare(control) {
      const spec = { ...weeklyCheckIn, questions: optional }
      await control.send('POST', `questionnaire-types/${patients.empty.email}`, spec)
      await carePlan(control).addQuestionnaire({
        questionnaireUserEventId: spec.title,
        questionnaireType: spec.title,
        questionnaireTypeId: spec.id,
        projectName: 'Study',
        date: '2026-06-17',
      })
    },
  },
)

journey(
  'a double press opens a screen, a menu or a question, and neither answers nor closes it',
  async ({ page }) => {
    const symptoms = await new Symptoms(page).open()
    const search = page.getByRole('searchbox')
    await pressTwice(page, symptoms.button('Add symptom'), search)

    const back = page.getByRole('button', { name: 'Back', exact: true }).filter({ visible: true })
    await pressTwice(page, back, symptoms.button('Add symptom'))
    await pressTwice(page, back, new DailyLog(page).row('SYMPTOMS'))
    assert.equal(
      await page.getByText('Settings', { exact: true }).filter({ visible: true }).count(),
      0,
    )

    await DailySchedule.open(page)
    const medicine = page.getByTestId('AddMedicationButton')
    await pressTwice(page, page.getByTestId('AddScheduleItemButton'), medicine)
    await page.keyboard.press('Escape')

    const manage = await ManageSchedule.open(page)
    await manage.press('Blood test')
    const question = manage.button('Yes, delete this appointment')
    await pressTwice(page, manage.button(/^Delete this appointment/), question)
  },
  { signedInAs: 'demo' },
)

journey(
  'a calm second press on "Delete" does not answer the question that comes to lie there',
  async ({ page, control }) => {
    const symptoms = await new Symptoms(page).open()
    await symptoms.press(/^08:00 Nausea/)
    await pressTwice(page, symptoms.button('Delete this log'), deletion(page), CALM)
    await symptoms.press('No, keep this log')
    assert.equal((await readLogs(control)).length, 1)

    const manage = await ManageSchedule.open(page)
    await manage.seeAll('appointments')
    await manage.press(/Scan/)
    await pressTwice(page, manage.button(/delete the entry/), deletion(page), CALM)
    await manage.press('Keep this appointment')
    assert.equal((await carePlan(control).appointments()).length, 1)
  },
  {
    signedInAs: 'empty',
    async prepare(control) {
      await seedLogs(control, ['NAUSEA', '2026-06-17T08:00', { grade: 1, notes: 'After dinner' }])
      await carePlan(control).addAppointment({ startDate: '2026-06-16T09:00:00.000Z' })
    },
  },
)

journey(
  'a double press unfolds the details of an appointment, and does not fold them again',
  async ({ page }) => {
    const manage = await ManageSchedule.open(page)
    await manage.press('Add appointment')
    await pressTwice(page, manage.button('Add more details'), page.getByLabel('With whom?'))
  },
  { signedInAs: 'empty' },
)

journey(
  'a double press begins a course, and does not complete its first day unread',
  async ({ page, control }) => {
    const courses = new CoursesPage(page)
    await courses.card('Sleep better').click()
    const firstDay = courses.heading('A steady morning')
    await pressTwice(page, courses.button('Start the course'), firstDay)
    assert.equal(await readProgress(control, 'SLEEP-COURSE'), 0)
  },
  { signedInAs: 'empty' },
)

journey(
  'a double press on the bin of a reminder time leaves the next one, which has moved up',
  async ({ page }) => {
    const form = new MedicationForm(page)
    const bin = (time: string) => form.button(`Remove the reminder at ${time}`)
    await DailySchedule.open(page)
    await form.open('Methotrexate')
    await pressTwice(page, bin('08:00'), bin('14:00'))
    assert.equal(await bin('08:00').count(), 0)
  },
  {
    signedInAs: 'empty',
    prepare: (control) =>
      carePlan(control).addMedication({
        name: 'Methotrexate',
        frequency: 'SPECIFIC_DAYS',
        schedule: { days: [2], times: ['08:00', '14:00', '20:00'] },
      }),
  },
)

journey(
  'a double press on the cross of a choice leaves the next one, which has moved up',
  async ({ page }) => {
    const cross = (stage: string) => page.getByRole('button', { name: `Remove ${stage}` })
    await page.getByTestId('stagesField').click()
    await page.getByRole('checkbox', { name: 'Stage 3' }).click()
    await page.getByRole('button', { name: 'Select', exact: true }).click()
    await pressTwice(page, cross('Stage 2'), cross('Stage 3'))
    assert.equal(await cross('Stage 2').count(), 0)
  },
  { settings: { SHOWCASE: 'pickerList' } },
)
