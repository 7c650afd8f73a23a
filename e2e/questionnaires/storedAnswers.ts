import { patients } from '@backend/accounts/patients'
import type { Questionnaires } from '@backend/questionnaires/types'
import type { Control } from '@e2e/support/Control'

/** What the stand-in holds of a patient's answers, standard (`logs`) and custom, oldest first. */
export const storedAnswers = (
  control: Control,
  email = patients.empty.email,
): Promise<Pick<Questionnaires, 'logs' | 'answers'>> =>
  control.send('GET', `questionnaire-answers/${email}`)

/** Each standard answer as its log type, its value and its event. */
export const postedAnswers = async (control: Control) =>
  (await storedAnswers(control)).logs.map((log) => [
    log.logTypeIdentifier,
    log.data.value,
    log.questionnaireUserEventId,
  ])
