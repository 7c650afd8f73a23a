/*
 * Runs the schedule through a real server over HTTP, from adding medications to logging, editing
 * and changing zones. Each test starts its own server at a fixed moment and zone, so the expected
 * days do not depend on the real date. The expected times are in UTC, which in June is one hour
 * behind London.
 */
import type { CalendarDate } from '@/core/time/dates'
import type { MedicationEvent } from '@/schedule/events/types'
import { patients } from '@backend/accounts/patients'
import { createServer } from '@backend/server'
import { carePlan } from '@e2e/schedule/carePlan'
import { Control } from '@e2e/support/Control'
import type { MedicationBody } from './medications'

/**
 * Held outside the tests so that afterEach can close whichever server the last startIn opened. A
 * test that calls startIn twice would leave the first one open.
 */
let server: ReturnType<typeof createServer>
afterEach(() => server.close())

async function startIn(zone = 'Europe/London', time = '2026-06-17T10:00+01:00') {
  server = createServer({ start: { time: Date.parse(time), zone } })
  // Port 0 lets the system pick a free port, so servers of parallel runs do not clash.
  const control = new Control(await server.listen({ port: 0, host: 'localhost' }))
  const send = (method: string, path: string, body?: unknown) =>
    control.sendAs(patients.empty.email, method, `api/v1/${path}`, body)
  return { plan: carePlan(control), send, control }
}

const name = 'Letrozole'
const times = ['12:00']
/**
 * Keeps month and day: "2026-06-17T11:00" gives "06-17". Noon in London falls on the same day in
 * UTC, so the cut is exact for these times.
 */
const daysOf = (doses: MedicationEvent[]) => doses.map(({ date }) => date.slice(5, 10))
/**
 * Doses fall on the first and third day of each seven-day cycle. The number of cycles is text on
 * purpose of the check that it is read as a number.
 */
const threeCycles = {
  name,
  frequency: 'CYCLIC',
  schedule: { days: [0, 2], times },
  recurringSchedule: { lengthDays: 7, numberOfCycles: '3' },
} satisfies Partial<MedicationBody>

// Months are counted from the start and not from the dose before: 31 January gives 28 February,
// then 31 March again. In SPECIFIC_DAYS 0 is Monday and 6 is Sunday, as 1 February 2026 is a
// Sunday.
test.each<[Partial<MedicationBody>, string[]]>([
  [{ endDate: '2026-02-02', schedule: { days: ['3'], times } }, ['01-31', '02-01', '02-02']],
  [
    { frequency: 'INTERVAL_DAYS', schedule: { days: [28], times } },
    ['01-31', '02-28', '03-28', '04-25'],
  ],
  [
    { frequency: 'INTERVAL_MONTHS', schedule: { months: 1, times } },
    ['01-31', '02-28', '03-31', '04-30'],
  ],
  [
    { frequency: 'SPECIFIC_DAYS', endDate: '2026-02-09', schedule: { days: ['0', '6'], times } },
    ['02-01', '02-02', '02-08', '02-09'],
  ],
  [threeCycles, ['01-31', '02-02', '02-07', '02-09', '02-14', '02-16']],
  [{ frequency: 'AS_NEEDED' }, []],
])('a medication from 31 January with %j is due on %j', async (medication, days) => {
  const { plan } = await startIn()
  await plan.addMedication({ name, startDate: '2026-01-31', ...medication })
  expect(daysOf(await plan.doses('2026-01-01', '2026-04-30'))).toEqual(days)
})

// Both days change the clocks. In Los Angeles the day lasts 23 hours and in Auckland 25, so adding
// 24 hours to midnight would miss the right end.
test.each([
  ['America/Los_Angeles', '2026-03-08', ['2026-03-08T08:00', '2026-03-09T06:59']],
  ['Pacific/Auckland', '2026-04-05', ['2026-04-04T11:00', '2026-04-05T11:59']],
])('in %s the window of %s holds the doses at both its ends', async (zone, day, moments) => {
  const { plan } = await startIn(zone)
  await plan.addMedication({
    name,
    startDate: '2026-01-01',
    schedule: { times: ['00:00', '23:59'] },
  })
  expect((await plan.doses(day)).map(({ date }) => date.slice(0, 16))).toEqual(moments)
})

test('a moved cycle takes the later ones and their doses along', async () => {
  const { plan, send } = await startIn()
  const { medicationId, recurringSchedule } = await plan.addMedication({
    ...threeCycles,
    startDate: '2026-06-15',
  })
  // Index 1 is the second cycle, which moves from 22 to 25 June. The third shifts by the same
  // three days, from 29 June to 2 July.
  await send(
    'PATCH',
    `medications/${medicationId}/cycles/${recurringSchedule!.cycles[1].cycleId}`,
    { startDate: '2026-06-25' },
  )
  expect(daysOf(await plan.doses('2026-06-01', '2026-07-31'))).toEqual([
    '06-15',
    '06-17',
    '06-25',
    '06-27',
    '07-02',
    '07-04',
  ])
})

test('a log outlasts an edit and the deletion, and its dose is not due a second time', async () => {
  const { plan, send } = await startIn()
  const medication = await plan.addMedication({ name, schedule: { times: ['08:00', '20:00'] } })
  const path = `medications/${medication.medicationId}`
  const today = async () =>
    (await plan.doses('2026-06-17')).map(
      (dose) => `${dose.date.slice(11, 16)} ${dose.displayMedication?.dosage} ${dose.status}`,
    )
  await plan.logDose((await plan.doses('2026-06-17'))[0])

  // The logged 08:00 dose stands for the new 11:00 one, three hours away, so only 21:00 is still
  // due, with the new dosage.
  await send('PATCH', path, { ...medication, dosage: '5', schedule: { times: ['11:00', '21:00'] } })
  expect(await today()).toEqual(['07:00 10 LOGGED', '20:00 5 SCHEDULED'])
  await send('DELETE', path)
  expect(await today()).toEqual(['07:00 10 LOGGED'])
  expect(await plan.medications()).toEqual([])
})

test('once a dose was logged, an edit leaves the past as it was, but for a start that has come', async () => {
  const { plan } = await startIn()
  const medication = await plan.addMedication({ name, startDate: '2026-06-14' })
  const edit = (startDate: CalendarDate, ...times: string[]) =>
    plan.replaceMedication(medication, { name, startDate, schedule: { times } })
  // Keeps the day and the UTC hour: 09:00 in London on the 14th reads "14T08".
  const due = async () =>
    (await plan.doses('2026-06-13', '2026-06-17')).map(({ date }) => date.slice(8, 13))
  // Nothing is logged yet, so this edit holds for the past days too.
  await edit('2026-06-14', '09:00')
  expect(await due()).toEqual(['14T08', '15T08', '16T08', '17T08'])

  // From this log on, edits leave earlier days alone, so the next one adds the evening dose on the
  // 17th only.
  await plan.logDose((await plan.doses('2026-06-16'))[0])
  await edit('2026-06-14', '09:00', '21:00')
  expect(await due()).toEqual(['14T08', '15T08', '16T08', '17T08', '17T20'])
  // The new start drops the 14th, but the 15th and 16th keep their old time.
  await edit('2026-06-15', '10:00')
  expect(await due()).toEqual(['15T08', '16T08', '17T09'])
  // A start that lies ahead is a pause: the past stays and today has no dose.
  await edit('2026-06-22', '10:00')
  expect(await due()).toEqual(['15T08', '16T08'])
  // Ending the pause today must not wipe out the 15th and 16th, while the start of 16 June further
  // down does drop the 15th.
  await edit('2026-06-17', '10:00')
  expect(await due()).toEqual(['15T08', '16T08', '17T09'])
  await edit('2026-06-16', '10:00')
  expect(await due()).toEqual(['16T08', '17T09'])
  expect(await plan.medications()).toMatchObject([{ logged: true }])
})

test('a dose is logged once, and a group with a logged dose not at all', async () => {
  const { plan, send } = await startIn()
  await plan.addMedication({ name })
  const doses = await plan.doses('2026-06-16', '2026-06-17')
  await plan.logDose(doses[1])
  const group = { medicationEvents: doses, date: doses[0].date, timezone: 'Europe/London' }
  await expect(send('POST', 'medication-events/log-many', group)).rejects.toThrow('409')
  // The dose that could have been logged is unchanged, so the refusal covers the whole group. Only
  // the mark on its medication differs, owing to the other log.
  expect(await send('GET', `medication-events/${doses[0].medicationEventId}`)).toEqual({
    ...doses[0],
    medication: { ...doses[0].medication, logged: true },
  })
})

test('only an adjustment moves doses to a new zone, and it tells of those that it missed', async () => {
  const { plan, send } = await startIn()
  await plan.addMedication({ name, schedule: { times: ['08:00', '12:00', '22:00'] } })
  const noon = (await plan.doses('2026-06-17'))[1]
  // The account's new zone alone leaves the dose at its old moment.
  await send('PATCH', 'current', { timezone: 'Asia/Tokyo' })
  expect(await send('GET', `medication-events/${noon.medicationEventId}`)).toEqual(noon)
  // It is 18:00 in Tokyo. Noon was ahead in London and is now past; 22:00 is still ahead, and
  // 08:00 was already past before the move.
  expect((await send('PATCH', 'current/update-schedule')).medicationEvents).toMatchObject([
    { medicationEventId: noon.medicationEventId, date: '2026-06-17T03:00:00.000Z' },
  ])
})

test("the demo patient's logs lead up to today, which is still to do", async () => {
  // Ten past midnight in Auckland is still 31 January in UTC, so days counted in UTC would fail
  // here.
  const plan = carePlan(
    (await startIn('Pacific/Auckland', '2027-02-01T00:10+13:00')).control,
    patients.demo.email,
  )
  const statusesOf = async (first: string, last: string) =>
    new Set((await plan.doses(first, last)).map(({ status }) => status))
  // A past dose that is still SCHEDULED is one that was forgotten.
  expect(await statusesOf('2026-11-01', '2027-01-31')).toEqual(
    new Set(['LOGGED', 'SKIPPED', 'SCHEDULED']),
  )
  expect(await statusesOf('2027-02-01', '2027-02-01')).toEqual(new Set(['SCHEDULED']))
})
