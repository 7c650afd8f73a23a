import type { UnknownAction } from '@reduxjs/toolkit'

import { appBecameActive } from '@/core/activity/actions'
import { closeModal } from '@/core/modals/actions'
import { logUserOut } from '@/core/signIn/actions'
import { logTypes } from '@backend/tracking/logTypes'
import { responseWith } from '@test/fakeHttp'
import { aLog, logTime } from '@test/logs'
import * as actions from './actions'
import * as catalogue from './catalogueSelectors'
import { logReducer } from './reducer'
import { getLogsRequest, getLogTypesRequest } from './requests'
import { getActivities, getAllSteps, getLoggedWeight, getSelectedLogDate } from './selectors'
import { submitLogSymptomRequest } from './submitRequests'

const TODAY = '2026-06-17'

const typesArrived = getLogTypesRequest.succeeded({
  payload: {},
  response: responseWith(logTypes),
})

const after = (...sent: UnknownAction[]) => ({
  log: sent.reduce(logReducer, logReducer(undefined, typesArrived)),
})

const dayArrived = actions.updateLogs({
  data: [
    aLog('STEPS_APPLE_HEALTH', { value: '300.3' }),
    aLog('STEPS_GOOGLE_FIT', { value: 200.3 }),
    aLog('STEPS_FITBIT', { value: 499 }),
    aLog('STEPS_MANUAL_ADDITION', { value: '120.4' }),
    aLog('STEPS_MANUAL_ADDITION', { value: '9000' }),
    aLog('YOGA', { durationMins: '20' }),
    aLog('WEIGHT', { value: '70' }),
  ],
})

beforeEach(() => jest.useFakeTimers({ now: Date.parse(`${TODAY}T22:00-04:00`) }))

test('steps are counted, once for a phone and a wristband, and are not listed as activities', () => {
  const state = after(dayArrived)
  expect(getAllSteps(state)).toBe(120 + 501)
  expect(getActivities(state).map(({ logType }) => logType)).toEqual(['YOGA'])
  const offered = catalogue.getActivitiesTypes(state).map(({ identifier }) => identifier)
  expect(offered.filter((type) => type.startsWith('STEPS'))).toEqual(['STEPS_MANUAL_ADDITION'])
})

const uncounted = aLog('STEPS_FITBIT', {})

test.each([
  ['no logs', [], 0],
  ['a log without its number', [uncounted], undefined],
  [
    'such a log beside a count of none',
    [aLog('STEPS_APPLE_HEALTH', { value: 0 }), uncounted],
    undefined,
  ],
  ['such a log beside a count', [aLog('STEPS_APPLE_HEALTH', { value: 300 }), uncounted], 300],
  ['steps by hand without their number', [aLog('STEPS_MANUAL_ADDITION', {})], undefined],
])('the steps of a day with %s', (_, data, steps) => {
  expect(getAllSteps(after(actions.updateLogs({ data })))).toBe(steps)
})

function fetchFailed(query: object) {
  const request = getLogsRequest({ startDate: TODAY, endDate: TODAY, ...query })
  return [request, getLogsRequest.failed({ payload: request.payload })]
}

test.each([
  ['a failed fetch of the day', fetchFailed({}), [0, 621]],
  [
    'a change of the day',
    [actions.setSelectedLogDate({ selectedDate: '2026-06-16' })],
    [0, undefined],
  ],
  ['a failed refresh in the background', fetchFailed({ isWaitedFor: false }), [1, 621]],
  ['a failed fetch of another day', fetchFailed({ startDate: '2026-06-16' }), [1, 621]],
  ['choosing the same day', [actions.setSelectedLogDate({ selectedDate: TODAY })], [1, 621]],
])('the weights and steps on show after %s', (_, sent, expected) => {
  const state = after(dayArrived, ...sent)
  expect([getLoggedWeight(state).length, getAllSteps(state)]).toEqual(expected)
})

test('a sign-out leaves nothing of the user, and starts from the day on which it happens', () => {
  const { log } = after(
    dayArrived,
    actions.setFavouriteSymptomsIds(['NAUSEA']),
    actions.setSelectedLogTypes({ fieldName: 'SLEEP', fieldValue: true }),
    actions.setWarning({ form: 'logSymptom', entered: { grade: 3 }, isSaved: true, notes: [] }),
    closeModal('HIGH_SEVERITY_SYMPTOM_MODAL'),
  )
  jest.setSystemTime(Date.parse('2026-06-20T08:00-04:00'))
  const state = { log: logReducer(log, logUserOut()) }
  expect(state.log).toEqual(logReducer(undefined, { type: 'START' }))
  expect(getSelectedLogDate(state)).toBe('2026-06-20')
})

test('what was typed before the types came is found once they are there', () => {
  const state = after(
    logUserOut(),
    actions.setSearchSymptomQuery({ searchQuery: 'fatig' }),
    actions.setSearchActivityQuery({ searchQuery: 'yog' }),
    typesArrived,
  )
  expect(catalogue.getSearchSymptomResults(state)).toMatchObject([{ name: 'Fatigue' }])
  expect(catalogue.getSearchActivityResults(state)).toMatchObject([{ name: 'Yoga' }])
})

test('a search finds a part of a name in any case, and favourites keep the catalogue’s order', () => {
  const state = after(
    actions.setSearchSymptomQuery({ searchQuery: 'tIGu' }),
    actions.setFavouriteSymptomsIds(['RASH', 'UNKNOWN', 'COUGH']),
  )
  expect(catalogue.getSearchSymptomResults(state).map(({ name }) => name)).toEqual(['Fatigue'])
  expect(catalogue.getFavouriteSymptoms(state).map(({ name }) => name)).toEqual(['Cough', 'Rash'])
  expect(catalogue.getNonFavouriteSymptoms(state)).toHaveLength(
    catalogue.getSymptoms(state).length - 2,
  )
})

test.each([
  ['25', actions.incrementActivityData, 26],
  ['25', actions.decrementActivityData, 24],
  [0, actions.decrementActivityData, 0],
])('plus and minus read the minutes %p as a number', (fieldValue, step, result) => {
  const fieldName = 'duration'
  const { log } = after(actions.setActivityData({ fieldName, fieldValue }), step({ fieldName }))
  expect(log.selectedActivity.duration).toBe(result)
})

test.each([
  ['37.0', actions.incrementTemperatureValue, '37.1'],
  [36, actions.decrementTemperatureValue, '35.9'],
  ['', actions.incrementTemperatureValue, '0.1'],
])('a temperature of %p moves by a tenth', (fieldValue, step, result) => {
  const { log } = after(actions.setTemperatureData({ fieldName: 'value', fieldValue }), step())
  expect(log.logTemperature.value).toBe(result)
})

test.each([
  [`${TODAY}T00:10`, '2026-06-18T02:00:00.000Z'],
  ['2026-06-16T23:50', ''],
])('only a symptom of today answers the check-in: %s', (clock, stamp) => {
  const payload = { logTypeId: 1, grade: 1, date: logTime(clock) } as const
  const { log } = after(submitLogSymptomRequest.succeeded({ payload, response: responseWith([]) }))
  expect(log.symptomModal.lastTimeModalShown).toBe(stamp)
})

test('a save that ended with the app does not keep the next check-in from being saved', () => {
  const save = submitLogSymptomRequest({ logTypeId: 1, grade: 1, date: logTime(`${TODAY}T21:00`) })
  const { log } = after(save, appBecameActive({ isOpening: true }))
  expect(log.symptomModal.isSaving).toBe(false)
})

test('the advice starts again after twelve days', () => {
  const indexAfter = (days: number) =>
    after(...Array(days).fill(actions.setNextAdvice())).log.advice.index
  expect([11, 12].map(indexAfter)).toEqual([11, 0])
})
