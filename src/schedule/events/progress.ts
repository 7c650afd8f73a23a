import { questionsAmountScheme } from '@/questionnaires/standard/registry'

/** "2/6" for a standard questionnaire that has answers; with `force` also "0/6". */
export function generateProgress(
  answers: object | null | undefined,
  questionnaireType: string,
  force = false,
) {
  const answered = Object.keys(answers ?? {}).length
  const asked = questionsAmountScheme[questionnaireType]
  return asked && (force || answered > 0) ? `${answered}/${asked}` : undefined
}
