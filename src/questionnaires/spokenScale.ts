import { I18n } from '@/i18n/I18n'

type End = { value: number; label: string }

const endText = ({ value, label }: End) => (label ? `${value} (${label})` : value)

/** What a scale asks for, as a screen reader says it, with the meaning of both ends. */
export const scaleLabel = (question: string, minimum: End, maximum: End) =>
  I18n.t('app.questionnaire.general.scale', {
    question,
    minimum: endText(minimum),
    maximum: endText(maximum),
  })

export const scaleAnswer = (answer: string | null) =>
  answer ?? I18n.t('app.questionnaire.general.notAnswered')
