import type { UnknownAction } from 'redux'

import { anotherUserSignedIn, logUserOut } from '@/core/signIn/actions'
import { getScheduleEventsRequest } from '@/schedule/events/requests'
import { aQuestionnaire } from '@test/scheduleRecords'
import { setCurrentQuestionnaireEventId, setQuestionnaireAnswerValue, setStep } from './actions'
import { keepUnsentAnswer } from './custom/actions'
import { initialState } from './initialState'
import { questionnaireReducer } from './reducer'
import { getAllQuestionnairesRequest } from './requests'
import { getAllSortedQuestionnaires, getAnswerOf } from './selectors'

type Logged = [logType: string, value: unknown]

const after = (...actions: UnknownAction[]) => actions.reduce(questionnaireReducer, initialState)
const answered = ({ succeeded }: { succeeded: { type: string } }, data: unknown) => ({
  type: succeeded.type,
  payload: {},
  response: { data },
})

function scheduleWith(questionnaireType: string, logged: Logged[]) {
  const logs = logged.map(([logType, value]) => ({ logType, data: { value } }))
  const event = { ...aQuestionnaire('e', '2026-06-17', { questionnaireType }), logs }
  return answered(getScheduleEventsRequest, { questionnaire_events: [event] })
}

const energy: Logged = ['1_LACK_OF_ENERGY', 2]
const nausea: Logged = ['2_NAUSEA', 4]

test.each<[string, string, Logged[], number, object | undefined]>([
  ['two answers', 'FACTG', [nausea, energy], 3, { 2: 2, 3: 4 }],
  ['a question answered twice', 'FACTG', [energy, ['1_LACK_OF_ENERGY', 5]], 2, { 2: 5 }],
  [
    'a zero and a null',
    'FACTG',
    [
      ['1_LACK_OF_ENERGY', 0],
      ['2_NAUSEA', null],
    ],
    3,
    { 2: 0 },
  ],
  ['another questionnaire’s log', 'FACTG', [['MOBILITY', 1]], 0, {}],
  ['more logs than questions', 'FACTG', Array(8).fill(energy), 0, undefined],
  ['an unknown type', 'NEW', [energy], 0, undefined],
  ['the health of today', 'EQ5D', [['HEALTH_TODAY', '0.64']], 8, { 8: 64 }],
])('what the schedule restores from %s', (_, type, logged, step, answers) => {
  const state = after(scheduleWith(type, logged))
  expect([state.steps.e, state.answers.e]).toEqual([step, answers])
})

test('the restore leaves what was reached and chosen here, and without news changes nothing', () => {
  const schedule = scheduleWith('FACTG', [energy, nausea, ['1_LACK_OF_ENERGY', '3']])
  const correction = { questionnaireEventId: 'e', questionIndex: 3, answer: 1 }
  const questionnaire = after(
    setStep({ questionnaireEventId: 'e', step: 6 }),
    setQuestionnaireAnswerValue(correction),
    schedule,
  )
  expect(questionnaire.steps.e).toBe(6)
  expect([2, 3].map((step) => getAnswerOf({ questionnaire }, 'e', step))).toEqual([3, 1])
  expect(questionnaireReducer(questionnaire, schedule)).toBe(questionnaire)
})

test('a scheduled event resumes, and the default one begins anew', () => {
  const reopened = after(
    ...['e', 'default'].flatMap((questionnaireEventId) => [
      setStep({ questionnaireEventId, step: 5 }),
      setQuestionnaireAnswerValue({ questionnaireEventId, questionIndex: 2, answer: 1 }),
      setCurrentQuestionnaireEventId(questionnaireEventId),
    ]),
  )
  expect(reopened.steps).toEqual({ e: 5, default: 0 })
  expect(reopened.answers).toEqual({ e: { 2: 1 }, default: {} })
})

test('what waits on the phone outlives a sign-out, and is gone for the next user', () => {
  const signedOut = after(
    setStep({ questionnaireEventId: 'e', step: 5 }),
    setQuestionnaireAnswerValue({ questionnaireEventId: 'e', questionIndex: 5, answer: 1 }),
    keepUnsentAnswer({ questionnaireEventId: 'custom', questionId: 'q', answer: 'yes' }),
    answered(getAllQuestionnairesRequest, [{ logs: [] }]),
    logUserOut(),
  )
  expect(signedOut).toEqual({
    ...initialState,
    steps: { e: 5 },
    answers: { e: { 5: 1 } },
    unsentAnswers: { custom: { q: 'yes' } },
  })
  expect(questionnaireReducer(signedOut, anotherUserSignedIn())).toEqual(initialState)
})

test('answered questionnaires list the last answer to each question, by its number', () => {
  const listed = (body: unknown) =>
    getAllSortedQuestionnaires({
      questionnaire: after(answered(getAllQuestionnairesRequest, body)),
    })
  const logs = ['10', 2, '1', 2].map((logTypeId, logId) => ({ logTypeId, logId }))
  expect(listed([{ logs }])[0].logs.map(({ logId }) => logId)).toEqual([2, 3, 0])
})
