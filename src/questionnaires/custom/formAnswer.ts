import type {
  CustomQuestionnaireAnswer,
  CustomQuestionnaireQuestion,
  QuestionAnswer,
} from './types'

export const toAnswerText = ({ value }: QuestionAnswer) => (value === null ? null : String(value))

/** A saved answer as the form holds it, with the branch that its option takes. */
export function restoreAnswer(
  question: CustomQuestionnaireQuestion,
  saved?: CustomQuestionnaireAnswer,
): QuestionAnswer {
  const value = saved?.answer ?? null
  const text = toAnswerText({ value })
  const option = question.data?.answers?.find((one) => toAnswerText(one) === text)
  return { value, nextQuestion: option?.nextQuestion }
}

function hasInput({ type, data }: CustomQuestionnaireQuestion) {
  if (type === 'choice' || type === 'multipleStringChoice') return !!data?.answers?.length
  if (type === 'range') return !!data?.maximum
  return type === 'date' || type === 'freeText'
}

/** A question that offers no way to answer must not hold the user up. */
export const isAnswerRequired = (question: CustomQuestionnaireQuestion) =>
  question.required && hasInput(question)
