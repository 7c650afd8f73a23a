import { logTime } from '@test/logs'
import { isCheckInDue } from './checkInRule'

const nausea = {
  logTypeId: 1,
  identifier: 'NAUSEA',
  grade: 2,
  date: logTime('2026-06-16T00:30'),
} as const
const due = {
  symptom: nausea,
  accountCreated: '2026-03-02T09:30:00Z',
  lastShown: '',
  zone: 'America/New_York',
  now: new Date('2026-06-17T22:00-04:00'),
}

test.each<[string, Partial<Parameters<typeof isCheckInDue>[0]>, boolean]>([
  ['a symptom of early yesterday', {}, true],
  ['one of late yesterday', { symptom: { ...nausea, date: logTime('2026-06-16T23:50') } }, true],
  ['one of early today', { symptom: { ...nausea, date: logTime('2026-06-17T00:10') } }, false],
  ['one of two days ago', { symptom: { ...nausea, date: logTime('2026-06-15T23:50') } }, false],
  ['no symptom', { symptom: null }, false],
  ['a symptom that was gone', { symptom: { ...nausea, grade: 0 } }, false],
  ['hair loss', { symptom: { ...nausea, identifier: 'HAIR_LOSS' } }, false],
  ['a check-in late last night', { lastShown: '2026-06-17T03:30:00Z' }, true],
  ['a check-in this morning', { lastShown: '2026-06-17T04:30:00Z' }, false],
  [
    'the same, where the user’s day has ended',
    { lastShown: '2026-06-17T04:30:00Z', zone: 'Europe/London' },
    true,
  ],
  ['an account of today', { accountCreated: '2026-06-17T12:00:00Z' }, false],
])('the check-in after %s', (_, facts, isDue) => {
  expect(isCheckInDue({ ...due, ...facts })).toBe(isDue)
})
