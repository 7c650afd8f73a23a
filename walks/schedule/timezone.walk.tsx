import { screen } from '@testing-library/react-native'

import { Route } from '@/core/navigation/routes'
import { patients } from '@backend/accounts/patients'
import { carePlan } from '@e2e/schedule/carePlan'
import { goTo, leaveAndReturn, press, see, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

afterEach(() => jest.restoreAllMocks())

walk(
  'a patient who has flown east adjusts the schedule, and is told of the skipped doses',
  async () => {
    await see("We've noticed you're in a new timezone [America/New_York]")
    await press('Adjust schedule')
    await see('Timezone changed successfully!')
    await press('Close')
    await see(/You can still take these medications/)
    await press('Confirm')

    await goTo(Route.DailySchedule)
    await press('Show time zones', 'switch')
    await see('06:00 PDT')
  },
  {
    signedInAs: 'empty',
    async prepare(control) {
      const plan = carePlan(control)
      await control.sendAs(patients.empty.email, 'PATCH', 'api/v1/current', {
        timezone: 'America/Los_Angeles',
      })
      await plan.addMedication({
        name: 'Letrozole',
        schedule: { times: ['06:00', '08:00', '09:00'] },
      })
      const [early] = await plan.doses('2026-06-17')
      await plan.logDose(early)
    },
  },
)

walk(
  'a patient who lands with the app still running is asked on returning to it',
  async () => {
    await wait(2000)
    jest.replaceProperty(process, 'env', { ...process.env, TZ: 'Europe/Paris' })
    await leaveAndReturn()
    await see("We've noticed you're in a new timezone [Europe/Paris]")
  },
  { signedInAs: 'demo' },
)

walk(
  'a question that was left open is about the zone of now, and closes at home',
  async ({ control }) => {
    const fly = (zone: string) => jest.replaceProperty(process, 'env', { ...process.env, TZ: zone })
    const isAskedAbout = (zone: string) => see(`We've noticed you're in a new timezone [${zone}]`)
    await wait(2000)
    fly('Europe/Paris')
    await leaveAndReturn()
    await isAskedAbout('Europe/Paris')
    fly('Europe/London')
    await leaveAndReturn()
    await isAskedAbout('Europe/London')

    await control.forgetRequests()
    fly('Asia/Tokyo')
    await press('Adjust schedule')
    await isAskedAbout('Asia/Tokyo')
    fly('America/New_York')
    await leaveAndReturn()
    await wait(2000)
    expect(screen.queryByText(/new timezone/)).toBeNull()
    expect(await control.requests()).not.toContain('PATCH /api/v1/current')
  },
  { signedInAs: 'demo' },
)

walk(
  "Home has the doses of the phone's evening, which is the next day where the account is",
  async () => {
    await see("We've noticed you're in a new timezone [America/New_York]")
    await see('1 medication scheduled today')
  },
  {
    signedInAs: 'empty',
    async prepare(control) {
      const timezone = 'Europe/London'
      await control.sendAs(patients.empty.email, 'PATCH', 'api/v1/current', { timezone })
      await carePlan(control).addMedication({ name: 'Letrozole', schedule: { times: ['01:00'] } })
    },
  },
)
