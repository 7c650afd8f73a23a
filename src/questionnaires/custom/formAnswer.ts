import { ofUnknownType } from './ofUnknownType'
import type { CustomQuestionnaireQuestion, QuestionAnswer } from './types'

export const toAnswerText = ({ value }: QuestionAnswer) => (value === null ? null : String(value))

/** A saved or unsent answer as the form holds it. Only a choice takes the branch of its option. */
export function restoreAnswer(
  { type, data }: CustomQuestionnaireQuestion,
  value: string | null = null,
): QuestionAnswer {
  if (type !== 'choice') return { value }
  const option = data?.answers?.find((one) => toAnswerText(one) === value)
  return { value, nextQuestion: option?.nextQuestion }
}

function hasInput({ type, data }: CustomQuestionnaireQuestion) {
  switch (type) {
    case 'choice':
    case 'multipleStringChoice':
      return !!data?.answers?.length
    case 'range':
      return !!data?.maximum
    case 'date':
    case 'freeText':
      return true
    case 'helpText':
      return false
    default:
      return ofUnknownType(type, false)
  }
}

/** A question that offers no way to answer must not hold the user up. */
export const isAnswerRequired = (question: CustomQuestionnaireQuestion) =>
  question.required && hasInput(question)
