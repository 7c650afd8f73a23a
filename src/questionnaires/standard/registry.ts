import { Route } from '@/core/navigation/routes'
import { BN20QuestionnaireScheme } from './schemes/bn20'
import { EQ5DQuestionnaireScheme } from './schemes/eq5d'
import { FACTGQuestionnaireScheme } from './schemes/factg'
import { QLQC30QuestionnaireScheme } from './schemes/qlqc30'
import type { QuestionnaireScheme, StandardQuestionnaireId, Step } from './types'

/** In place of an event's id, where a push or a link has opened the questionnaire. */
export const defaultQuestionnaireEventId = 'default'

export const supportedQuestionnaires: Record<StandardQuestionnaireId, QuestionnaireScheme> = {
  EQ5D: EQ5DQuestionnaireScheme,
  BN20: BN20QuestionnaireScheme,
  FACTG: FACTGQuestionnaireScheme,
  QLQC30: QLQC30QuestionnaireScheme,
}

export const questionnaireRoutesScheme = {
  EQ5D: Route.QuestionnaireEQ5D,
  BN20: Route.QuestionnaireBN20,
  FACTG: Route.QuestionnaireFACTG,
  QLQC30: Route.QuestionnaireQLQC30,
} as const

export const isStandardQuestionnaire = (type: string): type is StandardQuestionnaireId =>
  Object.keys(supportedQuestionnaires).includes(type)

/** Only a step with a question posts an answer. */
export const questionOf = (step?: Step) => (step && 'question' in step ? step.question : undefined)

export const getQuestionnaireLastIndex = (scheme: QuestionnaireScheme) => scheme.length - 1

/** The total of the counter: the number of the last question. */
export const amountOfStepsOf = (scheme: QuestionnaireScheme) =>
  Math.max(...scheme.map((step) => questionOf(step)?.index ?? 0))

const stepsByLogType = (scheme: QuestionnaireScheme) =>
  new Map(
    scheme.flatMap((step, index) =>
      'question' in step ? [[step.question.logTypeIdentifier, index] as const] : [],
    ),
  )

/** A type that is not one of the four has no entry. */
function byType<Value>(
  valueOf: (scheme: QuestionnaireScheme) => Value,
): Partial<Record<string, Value>> {
  return Object.fromEntries(
    Object.entries(supportedQuestionnaires).map(([type, scheme]) => [type, valueOf(scheme)]),
  )
}

/** The step of each log type. */
export const questionnaireStepIndexToLogTypeIdScheme = byType(stepsByLogType)

export const questionsAmountScheme = byType((scheme) => stepsByLogType(scheme).size)
