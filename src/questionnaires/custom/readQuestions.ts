import { conform, isRecord } from '@/core/conform'
import { hasText } from '@/core/requests/hasText'
import type { CustomQuestionnaireAnswerOption, CustomQuestionnaireQuestion } from './types'

type Question = CustomQuestionnaireQuestion

const listOf = <Entry>(list?: Entry[]) => (Array.isArray(list) ? list : [])
const isText = (value: unknown) => typeof value === 'string'

const isOption = (option: CustomQuestionnaireAnswerOption) =>
  isRecord(option) && (isText(option.value) || typeof option.value === 'number')

function readOption(option: CustomQuestionnaireAnswerOption, questions: Question[]) {
  const { label, value, nextQuestion } = option
  const target = nextQuestion ? questions.findIndex(({ index }) => index === nextQuestion) : -1
  return {
    label: String(label ?? value),
    value,
    nextQuestion: target < 0 ? undefined : target + 1,
  }
}

function readBounds({ minimum, maximum }: NonNullable<Question['data']>) {
  const [lowest, highest] = [Number(minimum?.value), Number(maximum?.value)]
  if (!(lowest < highest)) return {}
  return {
    minimum: { label: String(minimum?.label ?? ''), value: lowest },
    maximum: { label: String(maximum?.label ?? ''), value: highest },
  }
}

const blank = { title: '', subtitle: '', data: { imageUrl: '' } }

function readQuestion(given: Question, place: number, questions: Question[]): Question {
  const { data, ...question } = conform(given, blank) as Required<Question>
  return {
    ...question,
    index: place + 1,
    data: {
      ...readBounds(data),
      answers: listOf(data.answers)
        .filter(isOption)
        .map((option) => readOption(option, questions)),
      text: listOf(data.text).filter(isText),
      imageUrl: data.imageUrl,
    },
  }
}

/**
 * The questions as the form may trust them, for definitions are written by hand: each has an id of
 * its own and the `index` of its place, and every branch leads to one of them.
 */
export const readQuestions = (given?: Question[]) =>
  listOf(given)
    .filter(hasText('id'))
    .filter(({ id }, place, all) => all.findIndex((other) => other.id === id) === place)
    .map(readQuestion)

export const hasQuestions = (body: unknown) =>
  isRecord(body) && Array.isArray(body.questions) && body.questions.some(hasText('id'))
