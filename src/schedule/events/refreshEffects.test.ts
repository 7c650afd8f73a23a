import { addDays } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { noEvents } from '@test/scheduleRecords'
import { createSignedInStore } from '@test/signedInStore'
import { resetMyCare } from '../actions'
import { fetchSchedule, setSelectedScheduleDate } from './actions'
import { getIsUpdateSlow } from './selectors'
import { daysFrom } from './windows'

const TODAY = '2026-06-17'
const NEXT_WEEK = addDays(TODAY, 7)
const days: CalendarDate[] = [TODAY, NEXT_WEEK]

const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds)

function patient() {
  jest.useFakeTimers({ now: new Date(`${TODAY}T12:00`), doNotFake: ['nextTick', 'queueMicrotask'] })
  const awaited: ReturnType<typeof lateAnswer<Answer>>[] = []
  fakeHttp(() => {
    awaited.push(lateAnswer<Answer>())
    return awaited.at(-1)!.answer
  })
  const store = createSignedInStore()
  store.dispatch(setSelectedScheduleDate({ selectedDate: TODAY }))
  return {
    fetch: async (first: CalendarDate, last = first) => {
      store.dispatch(fetchSchedule(daysFrom(first, last)))
      await pass(0)
    },
    answer: async (fetch: number, given: Answer = { body: noEvents }) => {
      awaited[fetch].give(given)
      await pass(0)
    },
    signOut: () => store.dispatch(resetMyCare()),
    updating: () => days.filter((day) => getIsUpdateSlow(day)(store.getState())),
  }
}

test.each<[string, Answer]>([
  ['answer', { body: noEvents }],
  ['failure', { status: 500 }],
])('from half a second on until the %s a day is said to be updated', async (_, end) => {
  const { fetch, answer, updating } = patient()
  await fetch(TODAY)
  await pass(499)
  expect(updating()).toEqual([])
  await pass(1)
  expect(updating()).toEqual([TODAY])
  await answer(0, end)
  expect(updating()).toEqual([])
})

test('an answer that comes in time is never said to be awaited', async () => {
  const { fetch, answer, updating } = patient()
  await fetch(TODAY)
  await answer(0)
  await pass(1000)
  expect(updating()).toEqual([])
})

test('a fetch on a dead line no longer counts for the days of which a later one has told', async () => {
  const { fetch, answer, updating } = patient()
  await fetch(TODAY, NEXT_WEEK)
  await fetch(TODAY)
  await pass(500)
  expect(updating()).toEqual([TODAY, NEXT_WEEK])
  await answer(1)
  expect(updating()).toEqual([NEXT_WEEK])
})

test('the late end of a fetch from before a sign-out ends none of the next user', async () => {
  const { fetch, answer, signOut, updating } = patient()
  await fetch(TODAY)
  signOut()
  await fetch(TODAY)
  await pass(500)
  await answer(0, { status: 500 })
  expect(updating()).toEqual([TODAY])
})
