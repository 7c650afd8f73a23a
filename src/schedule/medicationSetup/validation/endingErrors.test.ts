import { addMedication, readMedication, recordOf } from '@backend/schedule/medications'
import type { MedicationBody } from '@backend/schedule/medications'
import { emptyPlan } from '@backend/schedule/pastPlan'
import { formatMedicationData } from '../../carePlan/formatMedicationData'
import { parseMedicationData } from '../../carePlan/parseMedicationData'
import { editedData } from '../form/medicationData'
import { openMedication } from '../form/openMedication'
import type { EditedValues } from '../types'
import { validateMedication } from './validateMedication'

const TODAY = '2026-06-17'
const zone = 'America/New_York'

type Plan = Pick<MedicationBody, 'frequency'> &
  Partial<MedicationBody> & { moves?: Record<number, number> }

const daily: Plan = { frequency: 'DAILY', schedule: { times: ['08:00'] } }
const weekly: Plan = { frequency: 'SPECIFIC_DAYS', schedule: { days: [2], times: ['08:00'] } }
const inCycles: Plan = {
  frequency: 'CYCLIC',
  schedule: { days: [0, 1], times: ['08:00'] },
  recurringSchedule: { lengthDays: 21 },
}
const eightCycles = { ...inCycles, recurringSchedule: { lengthDays: 21, numberOfCycles: 8 } }

const plans = {
  daily,
  'daily in June': { ...daily, startDate: '2026-06-01', endDate: '2026-06-30' },
  'daily until April': { ...daily, endDate: '2026-04-30' },
  weekly,
  'weekly until April': { ...weekly, endDate: '2026-04-30' },
  'in cycles': inCycles,
  'in cycles until July': { ...inCycles, endDate: '2026-07-31' },
  'in cycles, two of them put off': { ...inCycles, moves: { 1: 14, 3: 21 } },
  'in eight cycles': eightCycles,
  'in eight cycles from July': { ...eightCycles, startDate: '2026-07-01' },
  'in eight cycles until it was stopped': { ...eightCycles, endDate: '2026-04-30' },
  'in eight cycles of last year': { ...eightCycles, startDate: '2025-06-01' },
} satisfies Record<string, Plan>

/** What the form says to an edit, and whether the backend takes it for the end of the medicine. */
function edit(name: keyof typeof plans, edits: Partial<EditedValues>) {
  const { moves = {}, ...plan }: Plan = plans[name]
  const dose = { name, dosage: '5', dosageUnit: 'mg' }
  const body = { ...dose, startDate: '2026-02-24' as const, timezone: zone, ...plan }
  const saved = addMedication(emptyPlan(), body, 0)
  if (saved.treatment) saved.treatment.moves = moves

  const medication = parseMedicationData(recordOf(saved, TODAY))
  const opened = openMedication(medication, { zone, events: [] }, new Date(`${TODAY}T15:00Z`))
  const values = { ...opened.initialValues, ...edits }
  const errors = Object.entries(validateMedication(values, opened, TODAY))
  const sent = JSON.parse(JSON.stringify(formatMedicationData(editedData(values, medication))))
  const { endDate } = recordOf({ ...saved, ...readMedication(sent, saved) }, TODAY)
  return {
    errors: errors.map(([field, error]) => `${field}: ${error}`.replaceAll('\u00a0', ' ')),
    hasEnded: !!endDate && endDate < TODAY,
  }
}

const laterDay = 'app.mycare.medicationScreen.errors.endsTooEarly'

test.each<[keyof typeof plans, Partial<EditedValues>, string]>([
  [
    'daily',
    { numberOfDays: '113' },
    'numberOfDays: Please count from 24 Feb 2026: today is day 114',
  ],
  [
    'daily in June',
    { startDate: '2026-05-01' },
    'numberOfDays: Please count from 1 May 2026: today is day 48',
  ],
  ['weekly', { endDate: '2026-06-16' }, `endDate: ${laterDay}`],
  [
    'in eight cycles',
    { numberOfCycles: '5' },
    'numberOfCycles: Please count from 24 Feb 2026: cycle 6 has begun',
  ],
  [
    'in eight cycles',
    { daysOff: '5' },
    'numberOfCycles: Counted from 24 Feb 2026, these cycles would have ended before today',
  ],
  [
    'in eight cycles',
    { startDate: '2025-02-24' },
    'numberOfCycles: Counted from 24 Feb 2025, these cycles would have ended before today',
  ],
  [
    'in cycles, two of them put off',
    { numberOfCycles: '3' },
    'numberOfCycles: Please count from 24 Feb 2026: cycle 4 has begun',
  ],
  ['in cycles until July', { startDate: '2026-01-04' }, `startDate: ${laterDay}`],
])('a medicine that is taken %s is not ended by %j', (plan, edits, error) => {
  expect(edit(plan, edits)).toEqual({ errors: [error], hasEnded: true })
})

test.each<[keyof typeof plans, Partial<EditedValues>]>([
  ['daily', { numberOfDays: '114' }],
  ['daily', { numberOfDays: '0' }],
  ['weekly', { endDate: TODAY }],
  ['in cycles', { daysOff: '5' }],
  ['in cycles, two of them put off', { numberOfCycles: '4' }],
  ['in eight cycles', { numberOfCycles: '0' }],
  ['in eight cycles from July', { numberOfCycles: '1' }],
  ['in eight cycles of last year', { numberOfCycles: '40' }],
  ['in eight cycles of last year', { numberOfCycles: '0' }],
])('a medicine that is taken %s goes on after %j', (plan, edits) => {
  expect(edit(plan, edits)).toEqual({ errors: [], hasEnded: false })
})

test.each<[keyof typeof plans, Partial<EditedValues>]>([
  ['daily until April', { numberOfDays: '10' }],
  ['weekly until April', { endDate: '2026-04-20' }],
  ['in eight cycles of last year', { numberOfCycles: '7' }],
  ['in eight cycles of last year', { notes: 'With water' }],
  ['in eight cycles until it was stopped', { numberOfCycles: '40' }],
])('a medicine that was taken %s can be changed by %j', (plan, edits) => {
  expect(edit(plan, edits)).toEqual({ errors: [], hasEnded: true })
})
