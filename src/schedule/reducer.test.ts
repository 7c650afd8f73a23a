/*
 * Runs sequences of actions through the schedule reducer and checks the state they leave, mainly
 * where answers arrive late, out of order or not at all. No request is sent: successes, failures
 * and silent ends are built by hand as actions. The tests share a helper that folds actions over
 * the initial state, with a fixed selected day.
 */
import type { UnknownAction } from 'redux'

import { requestEndedWithoutAnswer } from '@/core/requests/actions'
import type { CalendarDate } from '@/core/time/dates'
import { toInstant } from '@/core/time/instants'
import { responseWith } from '@test/fakeHttp'
import { aDose, aMedication, noEvents } from '@test/scheduleRecords'
import {
  setEditNextCycleDate,
  setSearchMedicationQuery,
  setSelectedMedication,
} from './carePlan/actions'
import { getAllMedicationsRequest, searchMedicationRequest } from './carePlan/requests'
import { setLogMedication, setSelectedScheduleDate } from './events/actions'
import { formatMedicationEvent } from './events/items'
import { getDoseInModal } from './events/openModals'
import {
  getScheduleEventsRequest,
  logMedicationRequest,
  unlogMedicationBulkRequest,
} from './events/requests'
import type { MedicationEvent } from './events/types'
import { daysFrom } from './events/windows'
import { initialState } from './initialState'
import { myCareReducer } from './reducer'

const DAY = '2026-06-17'

/**
 * Selects the day first, so that the schedule fetches below are for the day on screen. Each call
 * starts again from initialState, so the tests do not affect each other.
 */
const after = (...actions: UnknownAction[]) =>
  [setSelectedScheduleDate({ selectedDate: DAY }), ...actions].reduce(myCareReducer, initialState)

/**
 * Builds one fetch of the days around DAY together with the three ways it can end: an answer, a
 * failure, or an end without an answer. The test then picks the order in which these reach the
 * reducer.
 */
function scheduleFetch(run: number, { isOvertaken = false, doses = [] as MedicationEvent[] } = {}) {
  const days = daysFrom(DAY)
  const request = getScheduleEventsRequest({
    ...days,
    accountZone: 'Europe/London',
    run,
    setIsLoadingFlag: true,
  })
  // The ends carry isOvertaken while the request itself does not, because a fetch can be overtaken
  // only after it has started.
  const payload = { ...request.payload, isOvertaken }
  const response = responseWith({ ...noEvents, medication_events: doses })
  return {
    request,
    answer: getScheduleEventsRequest.succeeded({ payload, response }),
    failure: getScheduleEventsRequest.failed({ payload }),
    silence: requestEndedWithoutAnswer({ ...request, payload }),
  }
}

test.each(['failure', 'silence'] as const)(
  'the %s of the newest fetch, and of no other, ends the loading; the events stay',
  (end) => {
    // A first fetch that succeeds, so there are events that a later failure could wrongly wipe
    // out.
    const known = scheduleFetch(1, { doses: [aDose('kept', `${DAY}T08:00`)] })
    const [older, newer] = [scheduleFetch(2, { isOvertaken: true }), scheduleFetch(3)]
    const before = [known.request, known.answer, older.request, newer.request, older[end]]
    // Runs 2 and 3 have both started and the overtaken run 2 has ended. Run 3 is still open, so
    // loading has to stay true.
    expect(after(...before).schedule.loading).toBe(true)
    // Once run 3 ends as well, loading turns false and the event from run 1 is still there.
    expect(after(...before, newer[end]).schedule).toMatchObject({
      events: [{ title: 'kept' }],
      loading: false,
    })
  },
)

test('an item is in flight until each of its requests has ended, whatever is fetched meanwhile', () => {
  const log = logMedicationRequest({ medicationEventId: '9', date: 0, notes: '' })
  // Item 9 is now in two requests at once, the single log and this bulk one.
  const unlog = unlogMedicationBulkRequest({ medicationEvents: ['5', '9'] })
  const failure = unlogMedicationBulkRequest.failed({ payload: unlog.payload })
  const { request, answer } = scheduleFetch(1)
  const inFlight = (...actions: UnknownAction[]) => after(log, unlog, ...actions).eventsBeingLogged
  // The list keeps duplicates, one entry per request: 9 from the log, then 5 and 9 from the bulk
  // request. An answered schedule fetch in between removes none of them.
  expect(inFlight(request, answer)).toEqual(['9', '5', '9'])
  // The failed bulk request takes out 5 and one 9. The other 9 stays, as its log request is still
  // running; a set would have lost it.
  expect(inFlight(failure)).toEqual(['9'])
})

const lateLog = { date: toInstant('2026-06-17T09:15'), skipReasonType: 'OTHER' }
/**
 * Formats a dose planned for 08:00 as the app's own event item and opens it for logging, with the
 * given fields laid over the defaults.
 */
const opening = (fields: Partial<MedicationEvent>) =>
  setLogMedication(
    formatMedicationEvent(aDose('d', '2026-06-17T08:00', fields), {
      medicationHowToTakeMethods: [],
    }),
  )

// An unlogged dose opens at its planned 08:00, and a logged or skipped one at the 09:15 of its
// log. The same log with reason OTHER serves both of the latter, which shows that the reason is
// taken over for a skipped dose but not for a logged one.
test.each([
  ['SCHEDULED', undefined, '08:00', null],
  ['LOGGED', lateLog, '09:15', null],
  ['SKIPPED', lateLog, '09:15', 'OTHER'],
] as const)(
  'a %s dose opens with its own time and reason',
  (status, doseLog, time, skipReasonType) => {
    // Another dose is opened first, skipped for SIDE_EFFECTS. That reason must not remain when the
    // second dose opens.
    const earlier = opening({
      status: 'SKIPPED',
      log: { date: lateLog.date, skipReasonType: 'SIDE_EFFECTS' },
    })
    const myCare = after(earlier, opening({ status, log: doseLog }))
    expect(getDoseInModal({ myCare })).toMatchObject({
      takeTime: toInstant(`2026-06-17T${time}`),
      skipReasonType,
    })
  },
)

test('suggestions for a text that is no longer in the field are ignored', () => {
  const found = (searchQuery: string, name: string) =>
    searchMedicationRequest.succeeded({
      payload: { searchQuery },
      response: responseWith([{ name, externalId: '1' }]),
    })
  // The field holds "le" when its own result arrives, followed by a late result and a late failure
  // for the earlier "l". Neither may replace or clear the suggestion already found.
  const state = after(
    setSearchMedicationQuery({ searchQuery: 'le' }),
    found('le', 'Letrozole'),
    found('l', 'Lactulose'),
    searchMedicationRequest.failed({ payload: { searchQuery: 'l' } }),
  )
  expect(state.searchMedication.searchResults).toMatchObject([{ name: 'Letrozole' }])
})

// Without a choice made here, the refetched start of 2026-07-08 replaces 2026-07-01. With
// 2026-07-03 picked here, the refetch must leave it alone.
test.each([
  ['follows another phone', undefined, '2026-07-08'],
  ['stays as it was chosen here', '2026-07-03', '2026-07-03'],
])('the start of a cycle that is being moved %s', (_, chosen, shown) => {
  // The same cycle c2 with a variable start, so the selected and the refetched medication differ
  // in that date and nothing else.
  const treatment = (startDate: CalendarDate) =>
    aMedication({
      frequency: 'CYCLIC',
      schedule: { days: [0], times: ['08:00:00'] },
      recurringSchedule: {
        lengthDays: 21,
        numberOfCycles: null,
        cycles: [{ cycleId: 'c2', startDate }],
      },
    })
  // Order matters: the medication is selected, its cycle is opened for editing at the known start,
  // a date may be picked, and the refetch comes last.
  const state = after(
    setSelectedMedication(treatment('2026-07-01')),
    setEditNextCycleDate({ cycleId: 'c2', startDate: '2026-07-01' }),
    ...(chosen ? [setEditNextCycleDate({ startDate: chosen })] : []),
    getAllMedicationsRequest.succeeded({
      payload: {},
      response: responseWith([treatment('2026-07-08')]),
    }),
  )
  // The pick is dispatched without a cycleId, so this also checks that the one set on opening is
  // kept.
  expect(state.cycleData).toMatchObject({ cycleId: 'c2', startDate: shown })
})
