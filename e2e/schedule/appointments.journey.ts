import { strict as assert } from 'node:assert'

import { journey, readMessage } from '@e2e/support/journey'
import { carePlan } from './carePlan'
import { ManageSchedule } from './pages/ManageSchedule'

const question = (ordinal: string) => `app.mycare.addAppointment.askMyDoctor.BLOOD_TEST.${ordinal}`

journey(
  'an appointment at 23:00 is added with questions on another day, edited and deleted',
  async ({ page, control }) => {
    const saved = async () =>
      (await carePlan(control).appointments()).map((one) => ({
        type: one.appointmentType,
        span: [one.startDate, one.endDate],
        questions: one.appointmentQuestions,
        contact: one.contact,
      }))
    const manage = await ManageSchedule.open(page)
    await manage.press('Add appointment')
    await manage.button('Start Time, 10:00').waitFor()
    assert.equal(await manage.button('Add and continue').isEnabled(), false)

    await manage.chooseType('Chemotherapy')
    await manage.chooseQuestions(1)
    await manage.chooseType('Blood test')
    await manage.chooseQuestions(2, 0)
    await manage.pick('AppointmentStartTime', '23:00')
    await manage.pick('AppointmentDate', '2026-06-20')
    await control.fail({ method: 'POST', path: 'appointments', status: 422, times: 1 })
    await manage.press('Add and continue')
    await page.getByText('Looks like your input is incorrect').waitFor()
    await readMessage(page)
    await manage.press('Add and continue')
    await manage.button('Blood test 20 Jun 2026').waitFor()
    assert.deepEqual(await saved(), [
      {
        type: 'BLOOD_TES',
        span: ['2026-06-20T22:00:00.000Z', '2026-06-20T23:00:00.000Z'],
        questions: [question('third'), question('first')],
        contact: '',
      },
    ])

    await manage.press('Blood test 20 Jun 2026')
    assert.equal(await manage.button('Type, Blood test').isEnabled(), false)
    await page.getByTestId(`AppointmentQuestions_${question('third')}`).click()
    await manage.press('Add more details')
    await manage.pick('AppointmentEndTime', '23:30')
    await manage.pick('AppointmentEndTime', '00:30')
    await page.getByLabel('With whom?').fill('Dr Anand')
    await manage.press(/^Save$/)
    await manage.shows('Your changes are saved')
    await manage.press('Dr Anand')
    assert.deepEqual(await saved(), [
      {
        type: 'BLOOD_TES',
        span: ['2026-06-20T22:00:00.000Z', '2026-06-20T23:30:00.000Z'],
        questions: [question('first')],
        contact: 'Dr Anand',
      },
    ])

    await manage.press(/^Delete this appointment/)
    await manage.press('Yes, delete this appointment')
    await manage.button('Add appointment').waitFor()
    await manage.button('Dr Anand').waitFor({ state: 'detached' })
    assert.deepEqual(await saved(), [])
  },
  { signedInAs: 'empty' },
)

journey(
  'a past appointment is attended, can then only be read, and leaves nothing in a new form',
  async ({ page }) => {
    const manage = await ManageSchedule.open(page)
    await manage.seeAll('appointments')
    await page.getByText('You have no current appointments').waitFor()
    await manage.button('Not logged Scan').waitFor()
    await manage.press('Back to Manage schedule')

    await manage.showDaily()
    await page.getByTestId(/^details-appointment/).click()
    await manage.press('Mark as attended')
    await page.getByTestId(/^details-appointment.*taken/).waitFor()

    await ManageSchedule.open(page)
    await manage.seeAll('appointments')
    await manage.press('Attended Scan')
    await page.getByText('7:00am–8:00am').waitFor()
    await page.getByText('With', { exact: true }).waitFor()
    await manage.press('Go back to Appointments')
    await manage.press('Back to Manage schedule')
    await manage.press('Add appointment')
    await manage.button('Type, Select appointment type').waitFor()
  },
  {
    signedInAs: 'empty',
    prepare: (control) =>
      carePlan(control).addAppointment({ startDate: '2026-06-17T06:00:00.000Z' }),
  },
)
