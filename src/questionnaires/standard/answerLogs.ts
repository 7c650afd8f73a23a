import { toLogTime } from '@/core/time/logTime'
import type { AnswerLog } from '../types'
import { defaultQuestionnaireEventId } from './registry'
import { HEALTH_TODAY } from './schemes/eq5d'
import type { StandardQuestion } from './types'

// The phone holds the health of today as 0 to 100, the backend as "0.00" to "1.00".

export const answerOfLog = (logType: string, value: number | string) =>
  logType === HEALTH_TODAY ? Math.round(Number(value) * 100) : value

export const toAnswerLog = (
  { logTypeIdentifier }: StandardQuestion,
  answer: number,
  eventId: string,
  now: Date,
): AnswerLog => ({
  logTypeIdentifier,
  date: toLogTime(now),
  data: { value: logTypeIdentifier === HEALTH_TODAY ? (answer / 100).toFixed(2) : answer },
  ...(eventId !== defaultQuestionnaireEventId && { questionnaireUserEventId: eventId }),
})
