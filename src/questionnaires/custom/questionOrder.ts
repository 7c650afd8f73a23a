import { restoreAnswer } from './formAnswer'
import type {
  CustomQuestionnaireAnswer,
  OpenCustomSpec,
  QuestionAnswer,
  UnsentAnswers,
} from './types'

// Positions count from 0, a question's `index` and a branch's target from 1.

type QuestionsMap = OpenCustomSpec['questionsMap']

export const getNextQuestionIndex = (
  { nextQuestion }: QuestionAnswer,
  currentQuestionIndex: number,
) => (nextQuestion ? nextQuestion - 1 : currentQuestionIndex + 1)

/**
 * Where the last saved answer leads, or its own question while a correction of it waits on the
 * phone. An answer to a question that is gone counts for nothing.
 */
export function getQuestionIndexOnMount(
  answers: CustomQuestionnaireAnswer[],
  questionsMap: QuestionsMap,
  unsentAnswers: UnsentAnswers = {},
) {
  const last = answers.filter((answer) => questionsMap[answer?.questionId]).at(-1)
  const question = last && questionsMap[last.questionId]
  if (!question) return 0
  const { [question.id]: unsent } = unsentAnswers
  const isCorrected = unsent !== undefined && unsent !== last.answer
  if (isCorrected) return question.index - 1
  const position = getNextQuestionIndex(restoreAnswer(question, last.answer), question.index - 1)
  return Math.min(position, Object.keys(questionsMap).length - 1)
}

/** The last answered question of the user's path. */
export function getPreviousQuestionIndex(path: string[], questionsMap: QuestionsMap) {
  const last = path.flatMap((questionId) => questionsMap[questionId] ?? []).at(-1)
  return last ? last.index - 1 : 0
}

export const getProgressPercentage = (currentQuestionIndex: number, numberOfQuestions: number) =>
  (100 * (currentQuestionIndex + 1)) / numberOfQuestions
