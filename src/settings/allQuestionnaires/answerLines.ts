import { I18n } from '@/i18n/I18n'
import { answerOfLog } from '@/questionnaires/standard/answerLogs'
import { HEALTH_TODAY } from '@/questionnaires/standard/schemes/eq5d'
import type { AnsweredQuestionnaire } from '@/questionnaires/types'

type Log = AnsweredQuestionnaire['logs'][number]

export const questionLine = (questionnaireType: string, { logTypeName }: Log, place: number) =>
  questionnaireType === 'EQ5D'
    ? I18n.t('app.settings.allQuestionnaires.EQ5D.title', { logName: logTypeName?.toUpperCase() })
    : `${place + 1}. ${logTypeName}`

export function answerLine({ logType, data, level }: Log) {
  const value = String(data.value ?? '')
  if (logType !== HEALTH_TODAY) return level?.about || value
  return value && `${answerOfLog(logType, value)}%`
}
