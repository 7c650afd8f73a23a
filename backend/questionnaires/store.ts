/*
 * Gives access to an account's questionnaires and holds the lookups and rules that the routes
 * share. Answers to standard questionnaires are kept as logs, those to custom ones as answers, and
 * both point to their event by its id. withProgress joins them to the event on each read, so new
 * answers show without any update to the event.
 */
import type { AnswerLog } from '@/questionnaires/types'
import type { QuestionnaireEvent } from '@/schedule/events/types'
import { accountData } from '@backend/core/accountData'
import { found, Refusal } from '@backend/core/refusal'
import { demoQuestionnaires, emptyQuestionnaires } from './demoQuestionnaires'
import { questionTypes } from './questionTypes'
import type { Questionnaires } from './types'

export const questionnairesOf = accountData({
  empty: emptyQuestionnaires,
  demo: demoQuestionnaires,
})

export const eventOf = ({ events }: Questionnaires, id: string) =>
  found(
    events.find(({ questionnaireUserEventId }) => questionnaireUserEventId === id),
    'questionnaire',
  )

/**
 * An unknown type gives undefined here and no refusal, since standard events have no type id.
 */
export const specOf = ({ specs }: Questionnaires, typeId?: string) =>
  specs.find(({ id }) => id === typeId)

export const givenTo = <Given extends { questionnaireUserEventId?: string }>(
  event: QuestionnaireEvent,
  all: Given[],
) =>
  all.filter(
    ({ questionnaireUserEventId }) => questionnaireUserEventId === event.questionnaireUserEventId,
  )

/**
 * Tells whether a posted object answers a standard question, by an identifier that questionTypes
 * knows.
 */
export const isAnswerLog = (posted: object): posted is AnswerLog =>
  'logTypeIdentifier' in posted && questionTypes.has(String(posted.logTypeIdentifier))

/** Keeps all of the posted answers, or refuses them all. */
export function addAnswerLogs(kept: Questionnaires, posted: AnswerLog[]) {
  // This loop only checks, so a refusal leaves nothing half kept. A log without an event id passes
  // unchecked.
  for (const { logTypeIdentifier, questionnaireUserEventId } of posted) {
    if (questionnaireUserEventId === undefined) continue
    const { questionnaireType } = eventOf(kept, questionnaireUserEventId)
    if (questionTypes.get(logTypeIdentifier)?.questionnaireType !== questionnaireType) {
      throw new Refusal(422, { msg: `${logTypeIdentifier} is no question of ${questionnaireType}` })
    }
  }
  // The new logId stands last, so it replaces any that was posted.
  const logs = posted.map((log) => ({ ...log, logId: ++kept.idsGiven }))
  kept.logs.push(...logs)
  return logs
}

/** A branch passes questions by, so the last one's answer completes a questionnaire. */
function percentOf(kept: Questionnaires, event: QuestionnaireEvent) {
  const questions = specOf(kept, event.questionnaireTypeId)?.questions
  // Without a spec or questions, the event's own percentage counts, or 0.
  if (!questions?.length) return Number(event.percentComplete ?? 0)
  // In the hospital visits, 'went' alone gives 100 * 1 / 4 = 25, while 'went' and 'call' give 100
  // with two questions passed by.
  const answered = new Set(givenTo(event, kept.answers).map(({ questionId }) => questionId))
  return answered.has(questions[questions.length - 1]?.id)
    ? 100
    : (100 * answered.size) / questions.length
}

/** An event as the service sends it: with what has been answered. */
export function withProgress(kept: Questionnaires, event: QuestionnaireEvent): QuestionnaireEvent {
  // A type id marks a custom event. Both branches return a copy, so the kept event doesn't change.
  if (event.questionnaireTypeId) {
    return {
      ...event,
      logs: undefined,
      answers: givenTo(event, kept.answers),
      percentComplete: percentOf(kept, event),
    }
  }
  const logs = givenTo(event, kept.logs).map(({ logTypeIdentifier, data, date }) => ({
    logType: logTypeIdentifier,
    data,
    date,
  }))
  return { ...event, logs }
}
