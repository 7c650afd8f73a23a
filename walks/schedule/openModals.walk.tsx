import { act, screen } from '@testing-library/react-native'

import { Route } from '@/core/navigation/routes'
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

walk(
  'a modal that was left open closes when another phone has logged its dose, or one of its group',
  async ({ control }) => {
    await openSchedule()
    await press(/Aspirin/)
    await see('Mark as taken')
    await logOnOtherPhone(control, 'Aspirin')
    await leaveAndReturn()
    await wait(1000)
    isAbsent('Mark as taken')
    await see('(taken at 11:00)')

    await press('Log all, 11:00')
    await see('Mark as taken')
    await logOnOtherPhone(control, 'Letrozole')
    await leaveAndReturn()
    await wait(1000)
    isAbsent('Mark as taken')
  },
  taking('Aspirin', 'Letrozole', 'Omeprazole'),
)

walk(
  'the reminder of a dose that another phone has logged says that it is taken',
  async ({ control }) => {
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
  'a reminder that is pressed while a group is open opens its own dose in its place',
  async () => {
    await openSchedule()
    await press('Log all, 11:00')
    await see('Log multiple medications')
    const reminders = [...notificationCentre.planned.values()]
    const ofSenna = reminders.find(({ notification }) => notification.body?.includes('Senna'))!
    await act(async () => pressNotification(ofSenna.notification))
    await leaveAndReturn()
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
    await plan.logDose((await plan.doses(TODAY))[0], { logType: 'SKIPPED' })
    await openSchedule()
    await press(/Aspirin/)
    await press('Un-skip')
    await leaveAndReturn()
    await wait(2000)
    await press('Mark as taken')
    await see(/\(taken at/)
  },
  taking('Aspirin'),
)

walk(
  'an appointment that was moved closes its modal, but not before a typed note is saved',
  async ({ control }) => {
    const plan = carePlan(control)
    const [{ appointmentId }] = await plan.appointments()
    await openSchedule()
    await press(/Scan/)
    await press('Edit a note')
    await type('Note (optional):', 'Fasting')
    await control.sendAs(patients.empty.email, 'PATCH', `api/v1/appointments/${appointmentId}`, {
      startDate: `${TODAY}T18:00:00Z`,
      endDate: `${TODAY}T19:00:00Z`,
    })
    await leaveAndReturn()
    await wait(1000)
    await press('Save')
    await wait(2000)
    isAbsent('Edit a note')
    await see('14:00')
    expect(await plan.appointments()).toMatchObject([{ notes: 'Fasting' }])
  },
  {
    signedInAs: 'empty',
    prepare: (control) => carePlan(control).addAppointment({ startDate: `${TODAY}T17:00:00Z` }),
  },
)
