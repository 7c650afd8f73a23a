import { I18n } from '@/i18n/I18n'

/** A questionnaire is named by its type; one without a type is just called a questionnaire. */
export const questionnaireName = (type: string) =>
  type || I18n.t('app.mycare.bn20ScheduleItem.type')
