import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

import { appBecameActive } from '@/core/activity/actions'
import { isRecord } from '@/core/reading/readers'
import { createPersistor } from '@/core/storedState/persistor'
import { writeRecord } from '@/core/storedState/record'
import { addDays } from '@/core/time/dates'
import { crashReporting } from '@/platform/crashReporting'
import { setSelectedScheduleDate } from '@/schedule/events/actions'
import { getSelectedScheduleDate } from '@/schedule/events/selectors'
import { setShownLogDate, updateLogs } from '@/tracking/log/actions'
import { getIsDayKnown, getShownLogDate } from '@/tracking/log/selectors'
import { fakeHttp } from '@test/fakeHttp'
import { aLog } from '@test/logs'
import { forgetEverything, storedItems } from '@test/phoneServices'
import { stateWithReport } from '@test/reportsStore'
import { createStore } from './createStore'
import { storedSlices } from './storedSlices'

// One record of each version of each slice, written by hand as phones hold it, and never edited
// once the version is out. A stored field that changes its name or meaning needs a step.
const RECORDS = join(__dirname, '../../test/storedRecords')
const files = readdirSync(RECORDS)

const withoutMark = { defaultUnitsSet: undefined }

const logsWithPriorities = expect.objectContaining({
  favourite: { symptoms: ['FATIGUE'] },
  programPriority: { symptoms: [] },
})

const withCustomType = {
  addAppointment: expect.objectContaining({ contact: 'Dr Rao', appointmentTypeCustom: '' }),
}

// What the steps since its version change in a record; all else is found again as it was.
const changes: Record<string, object> = {
  'user.unversioned.json': { ...withoutMark, disableNotes: {}, projects: [], phoneNumber: '' },
  'user.0.json': { ...withoutMark, projects: [], phoneNumber: '' },
  'user.1.json': { ...withoutMark, phoneNumber: '' },
  'user.2.json': withoutMark,
  'log.unversioned.json': { logs: logsWithPriorities },
  'log.0.json': { logs: logsWithPriorities },
  'log.1.json': { logWeight: undefined, logSleep: undefined },
  'myCare.unversioned.json': withCustomType,
  'myCare.0.json': { ...withCustomType, medicationHowToTakeMethods: [] },
  'myCare.1.json': withCustomType,
  // The library starts whole, and not with what was sought in it.
  'articles.unversioned.json': { searchQuery: '' },
  'articles.0.json': { searchQuery: '', articleOpenedExternallyTimestamp: undefined },
  'articles.1.json': { searchQuery: '' },
  'permissions.unversioned.json': {
    activities: undefined,
    healthApps: {
      appleHealth: { permissionState: 'GRANTED' },
      fitbit: { permissionState: 'NOT_SET' },
    },
  },
  'reports.unversioned.json': { stepsTotal: { dailyAvg: null, total: null } },
  'questionnaire.0.json': {
    customQuestionnaireSpec: expect.objectContaining({ imageUrl: '', questions: [] }),
  },
  'questionnaire.1.json': { unsentAnswers: { e2: { sleep: 'Badly' } } },
  'reviewPrompt.unversioned.json': {
    appLaunchCount: 0,
    lastReviewPromptDate: null,
    isAppReviewSubmitted: false,
  },
}

test('there is a record of every version of every stored slice', () => {
  const expected = Object.entries(storedSlices).flatMap(([slice, { steps = {} }]) =>
    ['unversioned', ...Object.keys(steps)].map((version) => `${slice}.${version}.json`),
  )
  expect(files.sort()).toEqual(expected.sort())
})

test.each(files)('%s is found again after an update', async (file) => {
  const [slice] = file.split('.')
  const text = readFileSync(join(RECORDS, file), 'utf8')
  const store = createStore()
  const sliceNow = () => (store.getState() as Record<string, object>)[slice]
  const initial = sliceNow()

  storedItems.set(slice, text)
  await createPersistor(store, storedSlices).restore()
  expect(sliceNow()).toEqual({ ...initial, ...JSON.parse(text).state, ...changes[file] })
  expect(Object.keys(initial)).toEqual(expect.arrayContaining(Object.keys(sliceNow())))
})

// What cannot be read of them stays, to go back to the backend with the others.
const sentBackWhole = ['flags', 'cancerTypes']

/** The record with a null among the entries of each of its lists. */
function withNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.length ? [null, ...value.map(withNulls)] : value
  if (!isRecord(value)) return value
  const fields = Object.entries(value).map(([name, field]) => [
    name,
    sentBackWhole.includes(name) ? field : withNulls(field),
  ])
  return Object.fromEntries(fields)
}

async function stateAfterRestoring(slice: string, record: unknown) {
  const store = createStore()
  storedItems.set(slice, JSON.stringify(record))
  await createPersistor(store, storedSlices).restore()
  return (store.getState() as Record<string, object>)[slice]
}

test.each(files)('a broken entry in any list of %s costs only itself', async (file) => {
  jest.useFakeTimers({ now: Date.parse('2026-06-17T10:00Z') })
  const [slice] = file.split('.')
  const record = JSON.parse(readFileSync(join(RECORDS, file), 'utf8'))
  const sound = await stateAfterRestoring(slice, record)
  expect(await stateAfterRestoring(slice, withNulls(record))).toEqual(sound)
  jest.useRealTimers()
})

test.each(Object.keys(storedSlices))(
  'what %s starts with is found sound at the next start',
  async (slice) => {
    forgetEverything()
    const report = jest.spyOn(crashReporting, 'captureMessage')
    const initial = (createStore().getState() as Record<string, Record<string, unknown>>)[slice]
    const record = writeRecord(initial, storedSlices[slice])
    expect(await stateAfterRestoring(slice, JSON.parse(record))).toEqual(initial)
    expect(report).not.toHaveBeenCalled()
  },
)

/** Starts the app on a phone that no answer reaches. */
async function startOn(day: string) {
  fakeHttp(() => new Promise(() => {}))
  jest.useFakeTimers({ now: new Date(`${day}T09:00`) })
  const store = createStore()
  const persistor = createPersistor(store, storedSlices)
  await persistor.restore()
  store.dispatch(appBecameActive({ isOpening: true }))
  return { ...store, ...persistor }
}

test('the logs of another day that were on show do not stand under today at the next start', async () => {
  forgetEverything()
  const first = await startOn('2026-06-17')
  first.dispatch(setShownLogDate({ shownDate: '2026-06-16' }))
  first.dispatch(updateLogs({ data: [aLog('TEMPERATURE', { value: 39 })] }))
  await first.flush()
  const second = await startOn('2026-06-17')
  expect(getShownLogDate(second.getState())).toBe('2026-06-17')
  expect(getIsDayKnown(second.getState())).toBe(false)
  jest.useRealTimers()
})

test('the second day of all leads to itself, though nothing had moved the first', async () => {
  forgetEverything()
  const first = await startOn('2026-06-17')
  first.dispatch(setSelectedScheduleDate({ selectedDate: '2026-06-16' }))
  await first.flush()
  const second = await startOn('2026-06-18')
  expect(getSelectedScheduleDate(second.getState())).toBe('2026-06-18')
  jest.useRealTimers()
})

test('a stored modal that is in no queue, or that this version does not know, opens at no start', async () => {
  const record = {
    modalsList: ['FORMER_MODAL', 'DANGEROUS_TEMPERATURE_MODAL'],
    currentModal: 'FORMER_MODAL',
  }
  expect(await stateAfterRestoring('modals', { state: record })).toEqual({
    modalsList: ['DANGEROUS_TEMPERATURE_MODAL'],
    currentModal: 'DANGEROUS_TEMPERATURE_MODAL',
  })
})

test.each([
  [15, true],
  [365, false],
])('a report of %d days is written to the phone: %s', (length, isWritten) => {
  const items = [aLog('TEMPERATURE', { value: 37, unit: 'celsius', notes: 'Shivery' })]
  const dates = Array.from({ length }, (_, days) => addDays('2025-06-17', days))
  const days = dates.map((date) => ({ date, count: 1, items }))
  const { reports } = stateWithReport({ days, temperatures: [{ items, avg: 37 }] })
  const record = writeRecord(reports, storedSlices.reports)
  expect(record.includes('Shivery')).toBe(isWritten)
  expect(record.includes('"reportedPeriod":null')).toBe(!isWritten)
  expect(record).toContain(reports.startDate)
})
