import type { QuestionnaireEvent } from '@/schedule/events/types'
import type { QuestionnaireState } from '../types'
import { answerOfLog } from './answerLogs'
import { questionnaireStepIndexToLogTypeIdScheme } from './registry'

const isGiven = (value: unknown) => !!value || value === 0

/** For reducers: adds the answers that the backend holds of an event. */
export function restoreAnswers({ steps, answers }: QuestionnaireState, event: QuestionnaireEvent) {
  const { questionnaireUserEventId: id, questionnaireType, logs } = event
  const stepOf = questionnaireStepIndexToLogTypeIdScheme[questionnaireType]
  steps[id] ??= 0
  if (!stepOf || !Array.isArray(logs) || logs.length > stepOf.size) return

  const logged = logs.flatMap(({ logType, data }) => {
    const step = stepOf.get(logType)
    return step === undefined ? [] : [{ step, logType, value: data.value }]
  })
  // The last answer to each question.
  const latest = new Map(
    logged
      .filter(({ value }) => isGiven(value))
      .map(({ step, logType, value }) => [step, answerOfLog(logType, value)]),
  )
  // What was chosen here stays: it may be a correction that is still to be sent.
  const known = (answers[id] ??= {})
  latest.forEach((value, step) => (known[step] ??= value))
  steps[id] ||= Math.max(0, ...logged.map(({ step }) => step))
}
