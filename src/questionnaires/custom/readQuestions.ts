import type { CustomQuestionnaireAnswerOption, CustomQuestionnaireQuestion } from './types'

type Question = CustomQuestionnaireQuestion

function readOption(option: CustomQuestionnaireAnswerOption, questions: Question[]) {
  const { label, value, nextQuestion } = option
  const target = nextQuestion ? questions.findIndex(({ index }) => index === nextQuestion) : -1
  return {
    label: label || String(value),
    value,
    nextQuestion: target < 0 ? undefined : target + 1,
  }
}

const readBounds = ({ minimum, maximum }: NonNullable<Question['data']>) =>
  minimum && maximum && minimum.value < maximum.value ? { minimum, maximum } : {}

const readQuestion = (
  { data = {}, ...question }: Question,
  place: number,
  questions: Question[],
): Question => ({
  ...question,
  index: place + 1,
  data: {
    ...readBounds(data),
    answers: data.answers?.map((option) => readOption(option, questions)),
    text: data.text,
    imageUrl: data.imageUrl,
  },
})

/**
 * The questions as the form may trust them, for definitions are written by hand: each has an id of
 * its own and the `index` of its place, and every branch leads to one of them.
 */
export const readQuestions = (given: Question[]) =>
  given
    .filter(({ id }, place, all) => all.findIndex((other) => other.id === id) === place)
    .map(readQuestion)
