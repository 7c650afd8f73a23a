/*
 * Checks the English sentence for each kind of frequency by running the returned key and options
 * through the real translations. Rows with undefined as the last value expect no sentence at all.
 */
import { I18n } from '@/i18n/I18n'
import { aMedication } from '@test/scheduleRecords'
import type { Frequency } from '../carePlan/frequencies'
import { frequency } from './frequency'

/**
 * Given to every row, though just the CYCLIC ones read it; its 28 days yield the 25 days off for 3
 * days on.
 */
const recurringSchedule = { lengthDays: 28, numberOfCycles: null, cycles: [] }

test.each([
  ['AS_NEEDED', undefined, 'Taken as needed'],
  ['DAILY', undefined, 'Taken once a day'],
  ['DAILY', { times: ['08:00:00', '20:00:00'] }, 'Taken 2 times a day'],
  ['CYCLIC', { days: [7, 5, 6] }, 'Taken 3 days on, 25 days off'],
  ['CYCLIC', { days: [0, 2, 4] }, '28 days cycle, taken on days 1,3,5'],
  ['CYCLIC', { days: [0] }, '28 days cycle, taken on days 1'],
  ['SPECIFIC_DAYS', { days: [6] }, 'Taken on Sunday'],
  ['SPECIFIC_DAYS', { days: [0, 2, 4] }, 'Taken on Monday, Wednesday and Friday'],
  ['SPECIFIC_DAYS', { days: [-1, 3, 7] }, 'Taken on Thursday'],
  ['SPECIFIC_DAYS', { days: [7] }, undefined],
  ['INTERVAL_DAYS', { days: [3] }, 'Taken every 3 days'],
  ['INTERVAL_DAYS', { days: [7] }, 'Taken every week'],
  ['INTERVAL_DAYS', { days: [56] }, 'Taken every 8 weeks'],
  ['INTERVAL_MONTHS', { months: 1 }, 'Taken every month'],
  ['INTERVAL_MONTHS', { months: 3 }, 'Taken every 3 months'],
  ['HOURLY', {}, undefined],
])('%s with %j reads "%s"', (kind, fields, sentence) => {
  // Undefined fields leave the medication without a schedule, while an object, even an empty one,
  // is laid over defaults of no days and one time.
  const schedule = fields && { days: [], times: ['08:00:00'], ...fields }
  const { frequencyString, frequencyOptions } = frequency(
    aMedication({ frequency: kind as Frequency, schedule, recurringSchedule }),
  )
  // A missing key short-circuits to undefined, so I18n.t is not called without one.
  expect(frequencyString && I18n.t(frequencyString, frequencyOptions)).toBe(sentence)
})
