import { Route } from '@/core/navigation/routes'
import { formatCalendarDate } from '@/core/time/dates'
import { formatScheduleEvents } from '@/schedule/events/items'
import type { QuestionnaireItem } from '@/schedule/events/types'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { aQuestionnaire, noEvents } from '@test/scheduleRecords'
import { settled } from '@test/settled'
import { createSignedInStore } from '@test/signedInStore'
import { openQuestionnaire } from './actions'

const scheduleWith = (percentComplete: number) => ({
  ...noEvents,
  custom_questionnaire_events: [
    aQuestionnaire('q', formatCalendarDate(Date.now()), {
      questionnaireTypeId: 'weekly',
      percentComplete,
    }),
  ],
})

test.each<[string, boolean, Answer]>([
  ['is still open', true, { body: scheduleWith(40) }],
  ['was completed on another phone', false, { body: scheduleWith(100) }],
  ['may have been, as the schedule fails,', true, { status: 500 }],
])('a questionnaire that %s opens: %s', async (_, opens, schedule) => {
  const constants = { medicationHowToTakeMethods: [] }
  const [item] = formatScheduleEvents({ ...scheduleWith(40), constants }) as QuestionnaireItem[]
  const calls = fakeHttp(({ path }) => (path.includes('current/schedule') ? schedule : {}))
  createSignedInStore().dispatch(openQuestionnaire({ item, from: Route.Dashboard }))
  await settled()
  await settled()
  expect(calls.some(({ path }) => path.endsWith('custom/q'))).toBe(opens)
})
