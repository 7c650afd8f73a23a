/*
 * Tests the reminders over HTTP on a running server that starts at a fixed moment, two days before
 * the clocks go back in London. The patient begins with no reminders, and the plan is then filled
 * through the same server.
 */
import type { NotificationScheduleItem } from '@/notifications/types'
import { patients } from '@backend/accounts/patients'
import { createServer } from '@backend/server'
import { carePlan } from '@e2e/schedule/carePlan'
import { Control } from '@e2e/support/Control'

const start = { time: Date.parse('2026-10-23T10:00+01:00'), zone: 'Europe/London' }
const server = createServer({ start })
afterAll(() => server.close())

test('open doses keep their clock time when clocks go back, and far appointments count', async () => {
  // Port 0 lets the system pick a free port, and listen resolves to the address.
  const control = new Control(await server.listen({ port: 0, host: 'localhost' }))
  const reminders = (): Promise<NotificationScheduleItem[]> =>
    control.sendAs(patients.empty.email, 'GET', 'api/v1/current/notifications')
  expect(await reminders()).toEqual([])

  const plan = carePlan(control)
  await plan.addAppointment({ startDate: '2027-03-01T09:00:00.000Z' })
  await plan.addMedication({ name: 'Letrozole', endDate: '2026-10-27' })
  await plan.logDose((await plan.doses('2026-10-26'))[0], { logType: 'SKIPPED' })
  // These times are in UTC: 08:00 in London is 07:00 on 24 October, and 08:00 from the 25th on.
  // The skipped dose of the 26th is left out.
  expect((await reminders()).map(({ date }) => date.slice(0, 16))).toEqual([
    '2026-10-24T07:00',
    '2026-10-25T08:00',
    '2026-10-27T08:00',
    '2027-03-01T06:50',
  ])
})
