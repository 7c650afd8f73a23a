import {
  date,
  figure,
  id,
  listOf,
  number,
  or,
  orEmpty,
  record,
  text,
  word,
} from '@/core/reading/readers'
import type { AnsweredQuestionnaire } from './types'

type Answer = AnsweredQuestionnaire['logs'][number]

/** A question that was passed over has a log without a value. */
export const answerData = or(record<Answer['data']>({ value: or(figure, '') }), { value: '' })

const anAnswer = record<Answer>(
  {
    logId: number,
    logTypeId: id,
    logTypeName: orEmpty(text),
    logType: orEmpty(text),
    data: answerData,
  },
  { level: record({ about: orEmpty(text) }) },
)

export const anAnsweredQuestionnaire = record<AnsweredQuestionnaire>({
  questionnaireUserEventId: word,
  questionnaireType: orEmpty(text),
  date: orEmpty(date),
  description: orEmpty(text),
  logs: or(listOf(anAnswer), []),
})
