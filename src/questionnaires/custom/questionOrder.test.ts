import { restoreAnswer } from './formAnswer'
import {
  getNextQuestionIndex,
  getPreviousQuestionIndex,
  getQuestionIndexOnMount,
} from './questionOrder'
import { readQuestions } from './readQuestions'
import type { CustomQuestionnaireQuestion } from './types'

const answers = [
  { label: 'On', value: 1, nextQuestion: 0 },
  { label: 'Skip', value: 2, nextQuestion: 4 },
  { label: 'Astray', value: 3, nextQuestion: 5 },
]

// Falling numbers: as keys of an object they would be sorted, and the order of the questions lost.
const given = (['choice', 'multipleStringChoice', 'date', 'freeText'] as const).map(
  (type, place): CustomQuestionnaireQuestion => ({
    id: String(40 - 10 * place),
    index: place + 1,
    type,
    title: '',
    required: false,
    data: { answers },
  }),
)
const questionsMap = Object.fromEntries(readQuestions(given).map((one) => [one.id, one]))

test.each<[string, [string, string | null][], number]>([
  ['nothing', [], 0],
  ['an option without a branch', [['40', '1']], 1],
  ['a branch, whose number was saved as a text', [['40', '2']], 3],
  ['a branch that leads outside the list', [['40', '3']], 1],
  ['a choice that was passed', [['40', null]], 1],
  ['a multiple choice, which never branches', [['30', '2']], 2],
  ['the last question', [['10', 'Text']], 3],
  [
    'a branch and a question that is gone',
    [
      ['40', '2'],
      ['gone', '1'],
    ],
    3,
  ],
])('the form resumes at the right place after %s', (_, saved, position) => {
  const savedAnswers = saved.map(([questionId, answer]) => ({ id: 'a', questionId, answer }))
  expect(getQuestionIndexOnMount(savedAnswers, questionsMap)).toBe(position)
})

test.each([
  ['40', '2', 3],
  ['30', '2', 2],
])('Next leads from question %s to where the form would resume', (id, answer, position) => {
  const question = questionsMap[id]
  const given = restoreAnswer(question, answer)
  expect(getNextQuestionIndex(given, question.index - 1)).toBe(position)
})

test.each([
  ['a correction of the last answer waits', '40', '1', 0],
  ['the last answer was sent after all', '40', '2', 3],
  ['an answer to another question waits', '30', '1', 3],
])('where %s, the form resumes at the right place', (_, questionId, answer, position) => {
  const saved = [{ id: 'a', questionId: '40', answer: '2' }]
  expect(getQuestionIndexOnMount(saved, questionsMap, { [questionId]: answer })).toBe(position)
})

test.each([
  [[], 0],
  [['40', '20'], 2],
  [['40', '30', 'gone'], 1],
])('Back along the path %j leads to position %i', (path, position) => {
  expect(getPreviousQuestionIndex(path, questionsMap)).toBe(position)
})

test('a branch keeps its target when an unreadable question before it is left out', () => {
  const [first, , third, fourth] = given
  const questions = readQuestions([first, { ...third, id: first.id }, third, fourth])
  expect(questions.map(({ id, index }) => `${index}: ${id}`)).toEqual(['1: 40', '2: 20', '3: 10'])
  expect(questions[0].data?.answers?.[1].nextQuestion).toBe(3)
})
