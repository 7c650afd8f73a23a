import type { CalendarDate } from '@/core/time/dates'
import { setPhoneZone, zonesAroundUtc } from '@test/phoneZone'
import { aMedication } from '@test/scheduleRecords'
import { myCareReducer } from '../reducer'
import { setSelectedMedication } from './actions'
import { formatMedicationData } from './formatMedicationData'
import { getMedicationData } from './selectors'
import type { MedicationData, MedicationRecord } from './types'

const formOf = (fields: Partial<MedicationRecord>) =>
  getMedicationData({
    myCare: myCareReducer(undefined, setSelectedMedication(aMedication(fields))),
  })

const times = ['08:00:00']
const cycle = (days: number[], lengthDays: number): Partial<MedicationRecord> => ({
  frequency: 'CYCLIC',
  schedule: { days, times },
  recurringSchedule: { lengthDays, numberOfCycles: 4, cycles: [] },
})
const everyDays = (days: number): Partial<MedicationRecord> => ({
  frequency: 'INTERVAL_DAYS',
  schedule: { days: [days], times },
})
const everyMonths = (months: number): Partial<MedicationRecord> => ({
  frequency: 'INTERVAL_MONTHS',
  schedule: { days: [], times, months },
})

test.each<[string, Partial<MedicationRecord>, object]>([
  ['every two weeks', everyDays(14), { howOften: 'EVERY_2_WEEKS' }],
  ['every two months', everyMonths(2), { frequency: 'INTERVAL_DAYS', howOften: 'EVERY_2_MONTHS' }],
  ['every five days, which no choice offers', everyDays(5), { howOften: '' }],
  ['every six months, which no choice offers', everyMonths(6), { howOften: '' }],
  [
    'on weekdays',
    { frequency: 'SPECIFIC_DAYS', schedule: { days: [0, 4], times } },
    { chosenDays: { 0: true, 4: true } },
  ],
  ['in a usual cycle', cycle([0, 1, 2], 28), { cyclicSubtype: '3_ON_25_OFF' }],
  [
    'in another run of days',
    cycle([0, 1, 2], 30),
    { cyclicSubtype: 'CUSTOM_PART_OF_A_TREATMENT_CYCLE', daysOn: 3, daysOff: 27 },
  ],
  ['on single days of a cycle', cycle([0, 2, 10], 28), { cyclicSubtype: 'CUSTOM_CYCLE_DAYS' }],
])('a medication taken %s is shown so, and saved as it came', (_, record, shown) => {
  const form = formOf(record)
  const { frequency, schedule, recurringSchedule } = formatMedicationData(form)
  expect(form).toMatchObject(shown)
  expect(frequency).toBe(record.frequency)
  expect({ ...schedule, days: schedule?.days.map(Number) }).toEqual({
    ...record.schedule,
    times: ['08:00'],
  })
  expect(recurringSchedule).toEqual(
    record.recurringSchedule && { ...record.recurringSchedule, cycles: undefined },
  )
})

test('a medication without a first day opens whole, and begins on the day on which it was added', () => {
  const form = formOf({ startDate: '' as CalendarDate })
  expect(form).toMatchObject({ medicationId: 'm1', dosage: '2.5', frequency: 'DAILY' })
  expect(formatMedicationData(form)).toMatchObject({
    startDate: '2026-06-01',
    schedule: { times: ['08:00'] },
  })
})

test('a cycle that was tried and dropped does not decide the days', () => {
  const dropped = { cyclicSubtype: '3_ON_25_OFF', daysOn: 3, daysOff: 25 } as const
  const body = formatMedicationData({
    ...dropped,
    frequency: 'SPECIFIC_DAYS',
    chosenDays: { 4: true },
    times: ['08:00'],
  })
  expect(body).toMatchObject({
    schedule: { days: ['4'], times: ['08:00'] },
    recurringSchedule: undefined,
  })
})

test.each(['DAILY', 'INTERVAL_DAYS'] as const)(
  'weekdays that were ticked before %s was chosen are not sent',
  (frequency) => {
    const tried = { chosenDays: { 0: true, 2: true }, howOften: 'EVERY_MONTH' } as const
    expect(formatMedicationData({ ...tried, frequency }).schedule?.days).toEqual([])
  },
)

test('typed days on and off are added as numbers, and no number of cycles means no end', () => {
  const typed = {
    cyclicSubtype: 'CUSTOM_PART_OF_A_TREATMENT_CYCLE',
    daysOn: '2',
    daysOff: '12',
    numberOfCycles: '',
  } as const
  expect(formatMedicationData({ ...typed, frequency: 'CYCLIC' })).toMatchObject({
    schedule: { days: [0, 1] },
    recurringSchedule: { lengthDays: 14, numberOfCycles: null },
  })
})

test('an as-needed medication has no schedule', () => {
  expect(
    formatMedicationData({ frequency: 'AS_NEEDED', times: ['08:00'], notes: null }),
  ).toMatchObject({ schedule: undefined, notes: '' })
})

describe.each(zonesAroundUtc)('in $zone', ({ zone, shortDay, longDay }) => {
  setPhoneZone(zone)

  test.each([shortDay, longDay])(
    'a medication that starts on %s keeps its days and clock times',
    (startDate) => {
      const schedule = { days: [0], times: ['00:00:00', '01:30:00', '02:30:00', '23:59:00'] }
      const form = formOf({
        frequency: 'SPECIFIC_DAYS',
        startDate,
        endDate: '2026-12-31',
        schedule,
      })
      expect(formatMedicationData(form)).toMatchObject({
        startDate,
        endDate: '2026-12-31',
        schedule: { times: ['00:00', '01:30', '02:30', '23:59'] },
      })
    },
  )

  test.each<[MedicationData, string | undefined]>([
    [{ numberOfDays: '250' }, '2026-11-05'],
    [{ numberOfDays: '1' }, '2026-03-01'],
    [{ numberOfDays: '0.5' }, '2026-03-01'],
    [{ numberOfDays: '0' }, undefined],
    [{ endDate: '2026-03-09' }, undefined],
    [{ endDate: '2026-03-09', numberOfDays: '30', completeMedication: true }, '2026-03-09'],
  ])('a daily medication from late on 1 March with %j ends on %s', (values, endDate) => {
    const startDate = new Date('2026-03-01T23:30').toISOString()
    expect(formatMedicationData({ frequency: 'DAILY', startDate, ...values })).toMatchObject({
      startDate: '2026-03-01',
      endDate,
    })
  })
})
