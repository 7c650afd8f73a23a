import { responseWith } from '@test/fakeHttp'
import { aDose, aMedication } from '@test/scheduleRecords'
import { initialState } from '../initialState'
import type { MyCareState } from '../types'
import { eventsReducer } from './reducer'
import { getScheduleEventsRequest } from './requests'
import type { MedicationEvent } from './types'
import { windowOfDays } from './windows'

const log = { date: '2026-06-17T12:05:00Z', timezone: 'Europe/London' }

function fetched(state: MyCareState, change: Partial<MedicationEvent> = {}) {
  const answer = {
    medication_events: [
      aDose('A', '2026-06-17T08:00'),
      aDose('B', '2026-06-17T09:00', { log, ...change }),
    ],
    appointments: [],
    questionnaire_events: [],
    custom_questionnaire_events: [],
  }
  const response = responseWith(JSON.parse(JSON.stringify(answer)))
  const payload = windowOfDays('2026-06-17')
  return eventsReducer(state, getScheduleEventsRequest.succeeded({ payload, response }))
}

test.each<Partial<MedicationEvent>>([
  { status: 'SKIPPED' },
  { log: null },
  { log: { ...log, notes: 'With milk' } },
  { medication: aMedication({ name: 'B', schedule: { days: [], times: ['09:00:00'] } }) },
])('a fetch gives new data only to the card whose dose now has %j', (change) => {
  const before = fetched(initialState)
  const [unchanged, changed] = fetched(before, change).schedule.events
  expect(unchanged).toBe(before.schedule.events[0])
  expect(changed).toMatchObject(change)
})
