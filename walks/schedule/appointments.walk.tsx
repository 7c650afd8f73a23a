/*
 * Walks through adding, editing, deleting and attending appointments, from the schedule's
 * management screen and from the day view. Many walks end by reading the stored appointments back
 * through the care plan, since the screen alone cannot show what was saved. Several let the server
 * answer late or fail, or change the same appointment as if from another phone, to prove that a
 * save touches only what the person has changed. In those the order of steps matters: the
 * interference has to come after the app has loaded its own copy.
 */
import { screen } from '@testing-library/react-native'

import { Route } from '@/core/navigation/routes'
import { patients } from '@backend/accounts/patients'
import { carePlan } from '@e2e/schedule/carePlan'
import {
  arriveAt,
  goTo,
  press,
  pressBackKey,
  pressTestId,
  see,
  type,
  wait,
} from '@walks/support/person'
import { pickDate } from '@walks/support/pickDate'
import { walk } from '@walks/support/walk'

walk(
  "an appointment of no listed type gets the patient's own name and no questions",
  async () => {
    await goTo(Route.ManageSchedule)
    await press('Add appointment')
    await pressTestId('AppointmentTypeField')
    await press('Other', 'radio')
    await type('Appointment name', 'Dentist <3')
    // The questions belong to the listed types, so choosing Other has to take their field away.
    expect(screen.queryByTestId('AppointmentQuestionsField')).toBeNull()
    await press('Add more details')
    await type('Where? (optional)', 'High Street')
    await press('Add and continue')
    await arriveAt(Route.ManageSchedule)
    // The angle bracket typed into the name is dropped, so 'Dentist <3' shows as 'Dentist 3'.
    await see('Dentist 3')
  },
  { signedInAs: 'empty', startsAt: '2026-06-17T10:40-04:00' },
)

walk(
  'an appointment of another day is confirmed, as the day on show stays empty',
  async () => {
    await goTo(Route.DailySchedule)
    await pressTestId('AddScheduleItemButton')
    await pressTestId('AddAppointmentButton')
    await pressTestId('AppointmentTypeField')
    await press('Scan', 'radio')
    await pickDate('AppointmentDate', '2026-06-20T10:00')
    await press('Add and continue')
    await arriveAt(Route.DailySchedule)
    // The new appointment is on 20 June and the day on show stays where it was, so this message is
    // the only sign that it was added.
    await see('Appointment added to your schedule')
    await see(/There is nothing on this day/)
  },
  { signedInAs: 'empty' },
)

walk(
  'an appointment that was stored unnoticed is not added again as the next hour would be proposed',
  async ({ control }) => {
    await goTo(Route.ManageSchedule)
    await press('Add appointment')
    await pressTestId('AppointmentTypeField')
    await press('Scan', 'radio')
    // The first request to add is carried out but answered with a 504, and the list fails too. So
    // the app can neither trust the answer nor look up whether the appointment exists.
    await control.fail(
      { path: 'api/v1/appointments', method: 'POST', status: 504, times: 1, isCarriedOut: true },
      { path: 'current/appointments', status: 500 },
    )
    await press('Add and continue')
    await see(/don’t know whether this worked/)
    await control.heal()
    // Steps from 10:28 over the half hour to 10:31, where a fresh form would propose another time.
    // The second press must still stand for the same appointment, or two would be stored.
    jest.setSystemTime(new Date('2026-06-17T10:31-04:00'))
    await wait(10_000)
    await press('Add and continue')
    await arriveAt(Route.ManageSchedule)
    expect(await carePlan(control).appointments()).toHaveLength(1)
  },
  { signedInAs: 'empty', startsAt: '2026-06-17T10:28-04:00' },
)

walk(
  'where notes are turned off, a new appointment has none and an old one keeps its own',
  async ({ control }) => {
    await goTo(Route.ManageSchedule)
    await press(/Scan/)
    // The old note stays readable but locked. Saving the form must send it back unharmed and not
    // clear it, which the stored appointment shows below.
    expect(await screen.findByTestId('AppointmentNotes')).toHaveProp('editable', false)
    await press('Save')
    await arriveAt(Route.ManageSchedule)
    expect(await carePlan(control).appointments()).toMatchObject([{ notes: 'Come fasting' }])

    await press('Add appointment')
    // Makes sure the new form is open before the notes are looked for. Otherwise their absence
    // would prove nothing.
    await see('Add and continue')
    expect(screen.queryByTestId('AppointmentNotes')).toBeNull()
  },
  {
    signedInAs: 'empty',
    async prepare(control) {
      const { email } = patients.empty
      const { record } = await control.account(email)
      // The record just read is spread in, so the account's other settings go along with the
      // changed one.
      await control.changeAccount(email, {
        record: { ...record, disableNotes: { appointments: true } },
      })
      await carePlan(control).addAppointment({
        startDate: '2026-06-20T14:00:00.000Z',
        notes: 'Come fasting',
      })
    },
  },
)

walk(
  'an appointment under way can still be edited, and one that is over only deleted',
  async () => {
    await goTo(Route.ManageSchedule)
    await pressTestId('appointmentsSeeAll')
    await press(/Surgery/)
    await see('This appointment happened in the past and can’t be edited.')
    await press(/If adding this appointment was a mistake/)
    await press('Yes, delete this appointment')
    await arriveAt(Route.AllTMA)

    await press(/Scan/)
    await see('Save')
    // Hidden elements are included, because a screen that lies beneath the form could still hold
    // the deleted appointment.
    expect(screen.queryByText('Surgery', { includeHiddenElements: true })).toBeNull()
  },
  {
    signedInAs: 'empty',
    async prepare(control) {
      const plan = carePlan(control)
      // Begins at 09:30 at UTC-4 on the day of the walk and is the one under way. The surgery lies
      // a week back.
      await plan.addAppointment({ startDate: '2026-06-17T13:30:00.000Z' })
      await plan.addAppointment({
        startDate: '2026-06-10T14:00:00.000Z',
        appointmentType: 'SURGERY',
      })
    },
  },
)

walk(
  "an appointment's card leads to its form, also with a type that is no longer offered",
  async () => {
    await goTo(Route.DailySchedule)
    await pressTestId(/^details-appointment/)
    await press(/Edit appointment/, 'link')
    await see('Save')
    // The type is shown but cannot be changed. Unlike a new appointment of the type Other, this
    // one keeps its field for questions.
    expect(screen.getByRole('button', { name: 'Type, Other' })).toBeDisabled()
    expect(screen.getByTestId('AppointmentQuestionsField')).toBeEnabled()
  },
  {
    signedInAs: 'empty',
    prepare: (control) =>
      carePlan(control).addAppointment({
        startDate: '2026-06-17T18:00:00.000Z',
        appointmentType: 'OTHER_APPOINTMENT',
      }),
  },
)

walk(
  'a form that opens before the list has been fetched anew saves nothing of what was there before',
  async ({ control }) => {
    const plan = carePlan(control)
    const [{ appointmentId }] = await plan.appointments()
    await goTo(Route.ManageSchedule)
    await see(/Scan/)
    // Set only after the list is on show, so the first load is quick and the fetch that follows
    // the save takes 2 seconds. In that gap the app still holds the appointment as it was before.
    await control.fail({ path: 'current/appointments', delay: 2000 })
    await press(/Scan/)
    await pickDate('AppointmentStartTime', '2026-06-20T15:00')
    await press('Save')
    await arriveAt(Route.ManageSchedule)
    const change = { location: 'Ward 3' }
    // A change from another phone that the app has not seen yet when the form is opened again.
    await control.sendAs(
      patients.empty.email,
      'PATCH',
      `api/v1/appointments/${appointmentId}`,
      change,
    )

    await press(/Scan/)
    await type('Notes (optional)', 'Come fasting')
    // Outlasts the delay, so the fresh list arrives while the form is open and a note has already
    // been typed.
    await wait(2500)
    await press('Save')
    await arriveAt(Route.ManageSchedule)
    await control.heal()
    // Three changes have to survive together: the time from the first save, where 15:00 at UTC-4
    // is 19:00Z, the place from the other phone and the note from the second save.
    expect(await plan.appointments()).toMatchObject([
      { startDate: '2026-06-20T19:00:00.000Z', notes: 'Come fasting', location: 'Ward 3' },
    ])
  },
  {
    signedInAs: 'empty',
    prepare: (control) =>
      carePlan(control).addAppointment({ startDate: '2026-06-20T14:00:00.000Z' }),
  },
)

walk(
  'attending an appointment leaves the note that another phone has changed since it was opened',
  async ({ control }) => {
    const plan = carePlan(control)
    const [{ appointmentId }] = await plan.appointments()
    await goTo(Route.DailySchedule)
    await pressTestId(/^details-appointment/)
    // The old note has to be on the screen before the other phone changes it, or the app would
    // simply load the new one.
    await see('Come fasting')
    await control.sendAs(patients.empty.email, 'PATCH', `api/v1/appointments/${appointmentId}`, {
      notes: 'Eat before you come',
    })
    await press('Edit a note')
    // The note is saved without being touched, so neither this nor the attending may write the old
    // text back.
    await press('Save')
    await press('Mark as attended')
    await see(/Eat before you come/)
    expect(await plan.appointments()).toMatchObject([
      { status: 'LOGGED', notes: 'Eat before you come' },
    ])
  },
  {
    signedInAs: 'empty',
    prepare: (control) =>
      carePlan(control).addAppointment({
        startDate: '2026-06-17T13:00:00.000Z',
        notes: 'Come fasting',
      }),
  },
)

walk(
  'a note is saved although the back key is pressed meanwhile',
  async ({ control }) => {
    await goTo(Route.ManageSchedule)
    await press(/Scan/)
    await type('Notes (optional)', 'Ask for a copy')
    // Holds the list back for 2 seconds, so the back key is pressed while the save is still under
    // way.
    await control.fail({ path: 'current/appointments', delay: 2000 })
    await press('Save')
    await pressBackKey()
    await arriveAt(Route.ManageSchedule)
    // Gives the delayed answer time to arrive, so that the stored note is read after the work has
    // finished.
    await wait(3000)
    await control.heal()
    expect(await carePlan(control).appointments()).toMatchObject([{ notes: 'Ask for a copy' }])
  },
  {
    signedInAs: 'empty',
    onlyOn: 'android',
    prepare: (control) =>
      carePlan(control).addAppointment({ startDate: '2026-06-20T14:00:00.000Z' }),
  },
)

walk(
  'saving an open appointment undoes nothing that another phone changes meanwhile',
  async ({ control }) => {
    const plan = carePlan(control)
    const [{ appointmentId }] = await plan.appointments()
    await goTo(Route.ManageSchedule)
    await press(/Scan/)
    await type('Notes (optional)', 'Ask for a copy')
    // The form is already open with the old time of 20 June when the appointment is moved to the
    // 21st. Only the note was edited, so only the note may be written.
    await control.sendAs(patients.empty.email, 'PATCH', `api/v1/appointments/${appointmentId}`, {
      startDate: '2026-06-21T08:00:00.000Z',
      endDate: '2026-06-21T09:00:00.000Z',
    })
    await press('Save')
    await arriveAt(Route.ManageSchedule)
    expect(await plan.appointments()).toMatchObject([
      { startDate: '2026-06-21T08:00:00.000Z', notes: 'Ask for a copy' },
    ])
  },
  {
    signedInAs: 'empty',
    prepare: (control) =>
      carePlan(control).addAppointment({ startDate: '2026-06-20T14:00:00.000Z' }),
  },
)
