import { I18n } from '@/i18n/I18n'

type End = { value: number; label: string }

/** An answer on a scale as a screen reader says it, with the meaning of both ends. */
export const scaleText = (answer: string | null, minimum: End, maximum: End) =>
  I18n.t('app.questionnaire.general.scale', {
    answer: answer ?? I18n.t('app.questionnaire.general.notAnswered'),
    minimum: minimum.value,
    minimumLabel: minimum.label,
    maximum: maximum.value,
    maximumLabel: maximum.label,
  })
