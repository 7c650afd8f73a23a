import type { PeriodAnswer, ReportDose } from '@/reports/answers'
import { patients } from '@backend/accounts/patients'
import { createServer } from '@backend/server'
import { carePlan } from '@e2e/schedule/carePlan'
import { Control } from '@e2e/support/Control'
import { seedLogs } from '@e2e/tracking/storedLogs'

const { email } = patients.empty

let server: ReturnType<typeof createServer>
let control: Control

beforeEach(async () => {
  const start = { time: Date.parse('2026-06-17T10:00+12:00'), zone: 'Pacific/Auckland' }
  server = createServer({ start })
  control = new Control(await server.listen({ port: 0, host: 'localhost' }))
})
afterEach(() => server.close())

const reportFrom = (first: string, patient = email): Promise<PeriodAnswer> =>
  control.sendAs(
    patient,
    'GET',
    `api/v1/reports?startDate=${first}T00:00:00.000Z&endDate=2026-06-17T23:59:59.999Z`,
  )

test('adherence counts the doses due and one taken early, and as-needed ones apart', async () => {
  const plan = carePlan(control)
  await plan.addMedication({ name: 'Letrozole', schedule: { times: ['08:00', '11:00', '21:00'] } })
  const [, early] = await plan.doses('2026-06-17')
  const date = '2026-06-16T21:50:00.000Z'
  await plan.logDose(early, { date })
  const { medicationId } = await plan.addMedication({ name: 'Codeine', frequency: 'AS_NEEDED' })
  const begin = () =>
    control.sendAs(email, 'POST', 'api/v1/medication-events', { medicationId, date })
  await plan.logDose(await begin())
  await begin()

  expect((await reportFrom('2026-06-16')).medicationAdherence).toMatchObject({
    ...{ total: 5, taken: 1, skipped: 0, asNeeded: 1, adherence: 20 },
    medications: [
      { name: 'Letrozole', taken: 1, missed: 4, total: 5 },
      { name: 'Codeine', taken: 1, total: 1 },
    ],
  })
  const { medicationEvents } = await control.sendAs(email, 'GET', 'api/v1/reports/2026-06-17')
  const statuses = medicationEvents.map(({ status }: ReportDose) => status)
  expect(statuses.sort()).toEqual(['LOGGED', 'LOGGED', 'SCHEDULED'])
})

test('what was due before its medicine was entered counts only once it was logged', async () => {
  const plan = carePlan(control)
  await plan.enterMedication({ name: 'Tamoxifen', schedule: { times: ['08:00', '11:00'] } })
  expect(await reportFrom('2026-06-01')).toMatchObject({ medicationAdherence: { total: 0 } })

  await plan.logDose((await plan.doses('2026-06-16'))[0])
  expect((await reportFrom('2026-06-01')).medicationAdherence).toMatchObject({
    ...{ total: 1, taken: 1, adherence: 100 },
    medications: [{ name: 'Tamoxifen', taken: 1, missed: 0 }],
  })
})

test('averages are in the units that the user has now, and leave out a night without a rating', async () => {
  const night = { bedTime: '2026-06-15T10:00:00Z', wakeupTime: '2026-06-15T18:00:00Z' }
  await seedLogs(
    control,
    ['TEMPERATURE', '2026-06-16T00:00', { value: '37' }],
    ['TEMPERATURE', '2026-06-17T08:00', { value: '100.6', unit: 'fahrenheit' }],
    ['WEIGHT', '2026-06-16T08:00', { value: '100' }],
    ['WEIGHT', '2026-06-17T08:00', { value: 200, unit: 'pounds' }],
    ['WAKEUP_FEELING', '2026-06-16T06:00', { ...night, wakeupFeeling: null }],
    ['WAKEUP_FEELING', '2026-06-17T06:00', { ...night, wakeupFeeling: 0.75 }],
  )
  const units = { temperatureUnit: 'fahrenheit', weightUnit: 'stones' }
  await control.send('PATCH', `accounts/${email}`, { record: units })
  expect(await reportFrom('2026-06-16')).toMatchObject({
    temperatures: [{ avg: 99.6 }],
    weights: [{ avg: 210.23, unit: 'stones' }],
    sleep: [{ avgScore: 0.75, avgSleepDuration: 480 }],
  })
})

test('a period of centuries holds what the last year holds', async () => {
  const { email: demo } = patients.demo
  expect(await reportFrom('0202-01-01', demo)).toEqual(await reportFrom('2025-06-17', demo))
})
