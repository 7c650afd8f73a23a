/*
 * Leaves a modal open in the app while the plan changes behind it, then checks what the modal
 * shows. Changes go to the backend through control, as from another phone, and the app learns of
 * them when it is left and opened again. So the order is to open, change, return, wait and look.
 * The reminder walks press a planned notification just before that return.
 */
import { act, screen } from '@testing-library/react-native'

import { Route } from '@/core/navigation/routes'
import { toInstant } from '@/core/time/instants'
import type { ScheduleData } from '@/schedule/events/types'
import { patients } from '@backend/accounts/patients'
import { carePlan } from '@e2e/schedule/carePlan'
import type { Control } from '@e2e/support/Control'
import { notificationCentre, pressNotification } from '@walks/support/notificationCentre'
import { goTo, leaveAndReturn, press, see, type, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

const TODAY = '2026-06-17'

async function openSchedule() {
  await goTo(Route.DailySchedule)
  await wait()
}

/**
 * Logs the dose of today that has this name, without touching the app. The name must be in the
 * plan of today, as a missing dose is not handled.
 */
const logOnOtherPhone = async (control: Control, name: string) => {
  const plan = carePlan(control)
  const doses = await plan.doses(TODAY)
  await plan.logDose(doses.find(({ medication }) => medication.name === name)!)
}

const isAbsent = (name: string) => expect(screen.queryByText(name)).toBeNull()

const taking = (...names: string[]) => ({
  signedInAs: 'empty' as const,
  prepare: async (control: Control) => {
    for (const name of names)
      await carePlan(control).addMedication({ name, schedule: { times: ['11:00'] } })
  },
})

/** The backend may move a dose, and keep its id. */
function halvedAtNoon(answer: unknown) {
  // Object() turns null or a plain value into an object, so an answer without doses passes through
  // unchanged. Doses that match are changed in place.
  const { medication_events: doses = [] }: Partial<ScheduleData> = Object(answer)
  for (const dose of doses)
    if (dose.displayMedication?.dosage === '5') dose.date = toInstant(`${TODAY}T12:00`)
  return answer
}

walk(
  'a modal that was left open closes when another phone has logged its dose',
  async ({ control }) => {
    await openSchedule()
    await press(/Aspirin/)
    await see('Mark as taken')
    await logOnOtherPhone(control, 'Aspirin')
    await leaveAndReturn()
    await wait(1000)
    isAbsent('Mark as taken')
    await see('(taken at 11:00)')
  },
  taking('Aspirin', 'Letrozole'),
)

walk(
  'the modal of a group keeps what was entered for the doses that are still open',
  async ({ control }) => {
    const plan = carePlan(control)
    await openSchedule()
    await press('Log all, 11:00')
    // The boxes start out ticked, so this takes Omeprazole out of the group.
    await press(/Omeprazole/, 'checkbox')
    await logOnOtherPhone(control, 'Letrozole')
    const senna = (await plan.medications()).find(({ name }) => name === 'Senna')!
    const halved = { name: 'Senna', dosage: '5', schedule: { times: ['11:00'] } }
    await plan.replaceMedication(senna, halved)
    await leaveAndReturn()
    await wait(1000)
    await see('5 mg, 12:00')
    // The choice made before the return must survive it, while the dose logged elsewhere loses its
    // box.
    expect(screen.getByRole('checkbox', { name: /Omeprazole/ })).not.toBeChecked()
    expect(screen.queryByRole('checkbox', { name: /Letrozole/ })).toBeNull()

    await press('Mark as taken')
    await wait(1000)
    const taken = (await plan.doses(TODAY)).filter(({ status }) => status === 'LOGGED')
    // Letrozole comes from the other phone and Senna from this modal. Omeprazole is missing
    // because it was unticked.
    expect(taken.map(({ medication }) => medication.name).sort()).toEqual(['Letrozole', 'Senna'])
  },
  { ...taking('Letrozole', 'Omeprazole', 'Senna'), changeAnswer: halvedAtNoon },
)

walk(
  'the reminder of a dose that another phone has logged says that it is taken',
  async ({ control }) => {
    // Gives the app time to plan its reminders, since the next line takes the first one and needs
    // it to exist.
    await wait(1500)
    const [{ notification }] = notificationCentre.planned.values()
    await logOnOtherPhone(control, 'Aspirin')
    await act(async () => pressNotification(notification))
    await leaveAndReturn()
    await see('Taken at 11:00; 10mg')
    isAbsent('Mark as taken')
  },
  taking('Aspirin'),
)

walk(
  'a reminder that is pressed while a group is open leaves it alone, unless it is of another dose',
  async () => {
    const pressReminderOf = async (name: string) => {
      const reminders = [...notificationCentre.planned.values()]
      const { notification } = reminders.find((one) => one.notification.body?.includes(name))!
      await act(async () => pressNotification(notification))
      await leaveAndReturn()
    }
    await openSchedule()
    await press('Log all, 11:00')
    await press(/Aspirin/, 'checkbox')
    await pressReminderOf('Letrozole')
    // Letrozole belongs to the open group, so its reminder must not reset the box that was
    // unticked.
    expect(await screen.findByRole('checkbox', { name: /Aspirin/ })).not.toBeChecked()

    // Senna is due at 12:00, outside the group of 11:00, so its own modal takes the place of the
    // group.
    await pressReminderOf('Senna')
    await see('10 mg of Senna')
    isAbsent('Log multiple medications')
  },
  {
    signedInAs: 'empty',
    prepare: async (control) => {
      await taking('Aspirin', 'Letrozole').prepare(control)
      await carePlan(control).addMedication({ name: 'Senna', schedule: { times: ['12:00'] } })
    },
  },
)

walk(
  'an un-skipped dose stays open while the schedule is fetched',
  async ({ control }) => {
    const plan = carePlan(control)
    // The skip is logged before the schedule is opened, so the app meets it as part of the first
    // fetch.
    await plan.logDose((await plan.doses(TODAY))[0], { logType: 'SKIPPED' })
    await openSchedule()
    await press(/Aspirin/)
    await press('Un-skip')
    await leaveAndReturn()
    await wait(2000)
    // The button can be pressed without opening the dose again, which shows that the modal
    // outlived the fetch.
    await press('Mark as taken')
    await see(/\(taken at/)
  },
  taking('Aspirin'),
)

walk(
  'an appointment that was moved shows its new time, and keeps the note that is being typed',
  async ({ control }) => {
    const plan = carePlan(control)
    const [{ appointmentId }] = await plan.appointments()
    const moveTo = async (start: string, end: string) => {
      await control.sendAs(patients.empty.email, 'PATCH', `api/v1/appointments/${appointmentId}`, {
        startDate: `${TODAY}T${start}Z`,
        endDate: `${TODAY}T${end}Z`,
      })
      await leaveAndReturn()
      await wait(1000)
    }
    await openSchedule()
    await press(/Scan/)
    await moveTo('18:00', '19:00')
    // 18:00 in UTC is 14:00 at UTC-4. The appointment began at 13:00, from 17:00Z.
    await see('Scheduled for 14:00 on 17 Jun')

    await press('Edit a note')
    await type('Note (optional):', 'Fasting')
    await moveTo('19:00', '20:00')
    await see('Scheduled for 15:00 on 17 Jun')
    // This title is away while the note is being edited, so the move has not thrown the person out
    // of the field.
    isAbsent('Edit appointment')
    await press('Save')
    await see('Edit appointment')
    await see('Fasting')
    expect(await plan.appointments()).toMatchObject([{ notes: 'Fasting' }])
  },
  {
    signedInAs: 'empty',
    prepare: (control) => carePlan(control).addAppointment({ startDate: `${TODAY}T17:00:00Z` }),
  },
)
