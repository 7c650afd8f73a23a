import { globalIsAt, globalNavigate } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { formatCalendarDate } from '@/core/time/dates'
import { formatScheduleEvents } from '@/schedule/events/items'
import type { QuestionnaireEvent, QuestionnaireItem } from '@/schedule/events/types'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { aQuestionnaire, noEvents } from '@test/scheduleRecords'
import { settled } from '@test/settled'
import { createSignedInStore } from '@test/signedInStore'
import { openQuestionnaire, sendAnswers } from './actions'
import { questionnaireStepIndexToLogTypeIdScheme } from './standard/registry'

jest.mock('@/core/navigation/globalNavigation')

const visited = jest.mocked(globalNavigate).mock.calls
beforeEach(() => visited.splice(0))

const scheduleWith = (fields: Partial<QuestionnaireEvent>) => ({
  ...noEvents,
  questionnaire_events: [aQuestionnaire('q', formatCalendarDate(Date.now()), fields)],
})

const FACTG = { questionnaireType: 'FACTG' }
const logs = [...questionnaireStepIndexToLogTypeIdScheme.FACTG!.keys()].map((logType) => ({
  logType,
  data: { value: 1 },
  date: '2026-06-17T08:00:00.000Z',
}))

function open(fields: Partial<QuestionnaireEvent>) {
  const constants = { medicationHowToTakeMethods: [] }
  const [item] = formatScheduleEvents({ ...scheduleWith(fields), constants }) as QuestionnaireItem[]
  const store = createSignedInStore()
  store.dispatch(openQuestionnaire({ item, from: Route.Dashboard }))
  return store
}

const completed = { body: scheduleWith({ ...FACTG, logs }) }

test.each<[string, Answer, boolean, boolean]>([
  ['is still open stays', { body: scheduleWith(FACTG) }, false, false],
  ['was completed on another phone leaves', completed, true, false],
  ['was completed here meanwhile stays', completed, false, true],
  ['may have been, as the schedule fails, stays', { status: 500 }, false, false],
])(
  'a questionnaire opens before the schedule has come; one that %s',
  async (_, answer, leaves, isAnswered) => {
    const late = lateAnswer<Answer>()
    fakeHttp(({ path }) => (path.includes('schedule') ? late.answer : {}))
    jest.mocked(globalIsAt).mockReturnValue(true)
    const store = open(FACTG)
    await settled()
    if (isAnswered) store.dispatch(sendAnswers({ answersList: [] }))
    expect(visited).toEqual([[Route.QuestionnaireFACTG]])
    late.give(answer)
    await settled()
    expect(visited.slice(1)).toEqual(leaves ? [[StackNavigatorRoute.BottomTabs]] : [])
  },
)

test.each([
  [40, true],
  [100, false],
])('a custom questionnaire of which %i %% are answered opens: %s', async (percent, opens) => {
  const event = { questionnaireUserEventId: 'q', questionnaireTypeId: 'weekly' }
  fakeHttp(({ path }) => {
    if (path.endsWith('custom/q')) return { body: { ...event, percentComplete: percent } }
    return path.endsWith('types/weekly') ? { body: { questions: [{ id: 'one' }] } } : {}
  })
  open({ questionnaireTypeId: 'weekly' })
  await settled()
  await settled()
  expect(visited).toHaveLength(opens ? 1 : 0)
})
