/*
 * Tests the log store on a state whose clock stands at ten in the morning in Tokyo. Two accounts
 * take part: the demo patient with a made-up history, and an empty one in which each log can be
 * counted.
 */
import type { LogData } from '@/tracking/log/types'
import { createState } from '@backend/core/state'
import { logTime } from '@test/logs'
import { addLogs, deleteLog, editLog, logsOf } from './logStore'
import { withWarnings } from './warnings'

const posted = (logTypeIdentifier: string, data: LogData, clock = '2026-06-17T09:15') => ({
  logTypeIdentifier,
  data,
  date: logTime(clock),
})

function startStandIn() {
  const state = createState({ time: Date.parse('2026-06-17T10:00+09:00'), zone: 'Asia/Tokyo' })
  const [demo, empty] = state.accounts
  return { state, demo, empty }
}

test('a day has one steps log of each type, and as many others as were posted', () => {
  const { state, empty } = startStandIn()
  // The third steps log replaces the second, as both are of 17 June, while that of the day before
  // stays.
  addLogs(state, empty, [
    posted('STEPS_FITBIT', { value: 1 }, '2026-06-16T23:59'),
    posted('STEPS_FITBIT', { value: 2 }, '2026-06-17T08:00'),
    posted('STEPS_FITBIT', { value: 3 }),
    posted('WEIGHT', { value: 4 }),
    posted('WEIGHT', { value: 5 }),
  ])
  // Newest first, and of logs with the same minute the last posted comes first.
  expect(logsOf(state, empty).map(({ data }) => data.value)).toEqual([5, 4, 3, 1])
})

test('a symptom warns by its level, also after an edit, and belongs to its account', () => {
  const { state, demo, empty } = startStandIn()
  empty.record.projects = [{ projectId: '1', name: 'Living well' }]
  const [mild] = addLogs(state, empty, [posted('NAUSEA', { grade: 2 })])
  const severe = editLog(state, empty, mild.logId, { ...mild, data: { grade: 3 } })
  // The first log still gives no warning, so the edit must return a new entry and leave the old
  // one unchanged.
  expect([mild, severe].map((log) => withWarnings(log, empty).warningMessages?.length)).toEqual([
    0, 1,
  ])
  // To another account the log does not exist.
  expect(() => deleteLog(state, demo, mild.logId)).toThrow('404')
  // The weight is valid but the symptom lacks a grade; one bad log must keep out the whole batch,
  // which the next line confirms.
  expect(() => addLogs(state, empty, [posted('WEIGHT', {}), posted('NAUSEA', {})])).toThrow('422')
  expect(logsOf(state, empty)).toEqual([severe])
})

test('the demo patient has months of every kind of log, and none in the future', () => {
  const { state, demo } = startStandIn()
  const logs = logsOf(state, demo)
  const typesOf = (wanted: string) =>
    new Set(logs.filter(({ logClass }) => logClass === wanted).map(({ logType }) => logType))
  // Later logs of this day would start with T1 or T2.
  expect(logs[0].date).toMatch(/^2026-06-17T0/)
  expect(logs.at(-1)?.date).toMatch(/^2026-03/)
  expect(new Set(logs.map(({ logClass }) => logClass)).size).toBe(7)
  expect(typesOf('SYMPTOMS').size).toBeGreaterThan(5)
  expect(typesOf('ACTIVITY').size).toBeGreaterThan(7)
  expect(logs.some(({ level }) => level?.isDanger)).toBe(true)
})
