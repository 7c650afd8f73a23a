import { addDays } from '@/core/time/dates'
import { aDose } from '@test/scheduleRecords'
import { initialState } from '../initialState'
import { formatScheduleEvents } from './items'
import { withoutFarEvents } from './storedEvents'

test.each([
  [10, [-1, 0, 1, 2]],
  [400, [0, 1]],
])('of %i doses a day, those of the days %j from today are stored', (dosesADay, stored) => {
  const dosesOn = (days: number) =>
    Array.from({ length: dosesADay }, (_, place) =>
      aDose(`${days}/${place}`, `${addDays(Date.now(), days)}T08:00`),
    )
  const events = formatScheduleEvents({
    medication_events: [-1, 0, 1, 2].flatMap(dosesOn),
    constants: { medicationHowToTakeMethods: [] },
  })
  const { schedule } = withoutFarEvents({
    ...initialState,
    schedule: { ...initialState.schedule, events },
  })
  const days = new Set(schedule.events.map(({ title }) => Number(title?.split('/')[0])))
  expect([...days].sort((a, b) => a - b)).toEqual(stored)
})
