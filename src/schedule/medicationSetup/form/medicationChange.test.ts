import { buildRequest } from '@/core/requests/defineRequest'
import type { RecordChange } from '@/core/requests/recordChangeEffects'
import { formatTime } from '@/core/time/dates'
import { atClockTime } from '@/core/time/wallTime'
import { aMedication } from '@test/scheduleRecords'
import type { Frequency } from '../../carePlan/frequencies'
import { parseMedicationData } from '../../carePlan/parseMedicationData'
import type { MedicationRecord } from '../../carePlan/types'
import type { EditedValues } from '../types'
import { medicationChange, medicationStop } from './medicationChange'
import { openMedication } from './openMedication'

const now = new Date('2026-06-17T15:00:00Z')
const times = ['08:00:00', '20:00:00']

function openForm(record: MedicationRecord) {
  const surroundings = { zone: 'America/New_York', events: [] }
  const opened = openMedication(parseMedicationData(record), surroundings, now)
  const form = { opened, surroundings, target: { medicationId: record.medicationId } }
  const bodyOf = ({ save }: RecordChange, newest = record) => {
    const request = save([newest] as never)
    return request && (buildRequest(request).data as Partial<MedicationRecord>)
  }
  return {
    values: opened.initialValues,
    save: (change: Partial<EditedValues>, newest?: MedicationRecord) =>
      bodyOf(medicationChange(form, { ...opened.initialValues, ...change }), newest),
    stop: () => bodyOf(medicationStop(form, ['2026-06-17', '2026-06-17'])),
  }
}

test.each<[string, Partial<MedicationRecord>]>([
  [
    'that this version does not know',
    { frequency: 'WEEKLY' as Frequency, schedule: { days: [9], times } },
  ],
  ['of the same day twice', { frequency: 'SPECIFIC_DAYS', schedule: { days: [4, 0, 0], times } }],
  [
    'of a cycle',
    {
      frequency: 'CYCLIC',
      schedule: { days: [0, 1, 30], times },
      recurringSchedule: { lengthDays: 28, numberOfCycles: 3, cycles: [] },
    },
  ],
])('a plan %s goes back as it came, unless it is changed', (_, plan) => {
  const { values, save, stop } = openForm(aMedication(plan))
  const asItCame = {
    frequency: plan.frequency,
    schedule: { days: plan.schedule?.days, times: ['08:00', '20:00'] },
    ...(plan.recurringSchedule && {
      recurringSchedule: { lengthDays: 28, numberOfCycles: 3 },
    }),
  }
  expect(save({ dosage: '20' })).toMatchObject({ dosage: '20', ...asItCame })
  expect(stop()).toMatchObject({ endDate: '2026-06-17', ...asItCame })
  const earlier = [atClockTime(values.times[0], '07:30'), values.times[1]]
  expect(save({ times: earlier })?.schedule?.times).toEqual(['07:30', formatTime(earlier[1])])
})

test('what was typed joins what is newer, unless the two do not go together', () => {
  const { save } = openForm(aMedication())
  const newest = aMedication({ dosage: '5', notes: 'x'.repeat(801) })
  expect(save({ notes: 'With water' }, newest)).toMatchObject({ dosage: '5', notes: 'With water' })
  expect(save({ howToTake: 'WITHOUT_FOOD' }, newest)).toBeUndefined()
})

test.each<[string, Partial<MedicationRecord>, Partial<MedicationRecord>]>([
  ['stopped', { frequency: 'DAILY' }, { endDate: '2026-06-17' }],
  [
    'stopped',
    { frequency: 'SPECIFIC_DAYS', schedule: { days: [2], times } },
    { endDate: '2026-06-17' },
  ],
  [
    'put off',
    {
      frequency: 'CYCLIC',
      schedule: { days: [0, 1, 2], times },
      recurringSchedule: { lengthDays: 28, numberOfCycles: null, cycles: [] },
    },
    { startDate: '2026-06-22' },
  ],
])(
  'a medicine that another phone has %s stays so, though its times are changed here (%#)',
  (_, plan, change) => {
    const record = aMedication({ schedule: { days: [], times }, ...plan })
    const { values, save } = openForm(record)
    const earlier = [atClockTime(values.times[0], '07:30'), values.times[1]]
    expect(save({ times: earlier }, { ...record, ...change })).toMatchObject({
      ...change,
      schedule: { times: expect.arrayContaining(['07:30']) },
    })
  },
)

test('an as-needed medicine stays in its zone, though it is changed in another', () => {
  const plan = { frequency: 'AS_NEEDED', schedule: undefined, timezone: 'Europe/London' } as const
  const { startDate, timezone } = aMedication(plan)
  expect(openForm(aMedication(plan)).save({ dosage: '20' })).toMatchObject({ startDate, timezone })
})
