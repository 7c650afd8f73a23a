/*
 * Checks how a day's answer becomes the record that the daily report shows: the average feeling,
 * the order of the sections and the counts of doses. Each case fills in only the lists it needs,
 * over an empty answer.
 */
import { aLog } from '@test/logs'
import { emptyDailyAnswer } from '../answers'
import type { DailyAnswer, ReportDose } from '../answers'
import { formatAverageValue } from '../formatters'
import { dayRecordOf } from './dayRecord'

const dayOf = (answer: Partial<DailyAnswer>) =>
  dayRecordOf('2026-06-17', { ...emptyDailyAnswer, ...answer })

const feelings = (...values: string[]) =>
  values.map((value) => ({ items: [aLog('FEELING', { value })] }))

// The percentage is cut, not rounded: 0.50 and 0.75 average 0.625 and give 62. Yet 0.29 * 100 is
// 28.999999999999996 in floating point and must still give 29.
test.each([
  [['0.57'], 57],
  [['0.29'], 29],
  [['0.50', '0.75'], 62],
  [['0.80', '0.71'], 75],
])('the feelings %j make %d%%', (values, percent) => {
  const { averageFeeling } = dayOf({ feelings: feelings(...values) })
  expect(formatAverageValue(averageFeeling!)).toBe(percent)
})

// Symptoms have a group here but no items in it, so they count as empty and follow sleep.
test('sections with a record come first, and a feeling of 0 is one', () => {
  const sleep = [{ items: [aLog('WAKEUP_FEELING', {})] }]
  const { logsOrder } = dayOf({ sleep, feelings: feelings('0.00'), symptoms: [{ items: [] }] })
  expect(logsOrder.join(' ')).toBe(
    'feeling sleep symptoms temperature weight medications activities appointments bloodPressures',
  )
})

test('doses are counted for each medication, also for those that have no id', () => {
  const dose = (externalId: string | null, name: string, status: ReportDose['status']) => ({
    medication: { externalId },
    displayMedication: { name, frequency: 'DAILY' },
    status,
  })
  const { medications } = dayOf({
    medicationEvents: [
      dose('900', 'Letrozole', 'LOGGED'),
      dose(null, 'Ginger', 'LOGGED'),
      dose('900', 'Letrozole', 'SKIPPED'),
      dose(null, 'Zinc', 'SCHEDULED'),
      dose('42', 'Omeprazole', 'LOGGED'),
      dose('900', 'Letrozole', 'LOGGED'),
    ],
  }).values
  // Omeprazole comes first although its dose is fifth: an object lists integer-like keys in
  // ascending order, 42 before 900, and then the names as they were added. A skipped dose counts
  // in the total only, hence 2/3.
  expect(
    medications.map((one) => `${one.displayMedication?.name} ${one.loggedAmount}/${one.total}`),
  ).toEqual(['Omeprazole 1/1', 'Letrozole 2/3', 'Ginger 1/1', 'Zinc 0/1'])
})

test('doses of one medication are counted apart by strength, and the as-needed ones', () => {
  const dose = (dosage: string, status: ReportDose['status'], frequency = 'DAILY') => ({
    medication: { externalId: '900' },
    displayMedication: { name: 'Morphine', dosage, dosageUnit: 'mg', frequency },
    status,
  })
  const { medications } = dayOf({
    medicationEvents: [
      dose('30', 'LOGGED'),
      dose('5', 'LOGGED', 'AS_NEEDED'),
      dose('30.0', 'SCHEDULED'),
      dose('5', 'LOGGED', 'AS_NEEDED'),
      dose('5', 'SKIPPED'),
    ],
  }).values
  // "30" and "30.0" are one strength, shown as the first dose has it. The two as-needed doses of 5
  // mg stay apart from the skipped daily one.
  expect(
    medications.map((one) => `${one.displayMedication?.dosage} ${one.loggedAmount}/${one.total}`),
  ).toEqual(['30 1/2', '5 2/2', '5 0/1'])
})
