import { enGB } from '@/i18n/catalogues/enGB'
import { supportedQuestionnaires } from '@/questionnaires/standard/registry'
import type { StandardQuestion, Step } from '@/questionnaires/standard/types'

const FIRST_LOG_TYPE_ID = 1000

/** The stand-in has no wording of its own: it takes the app's, as plain text. */
function wordingOf(key: string) {
  const text = key.split('.').reduce<unknown>((group, name) => Object(group)[name], enGB)
  return String(text)
    .replace(/<[^>]+>/g, '')
    .replace(/\n/g, ' ')
}

// The app puts "YOUR" before the names of EQ-5D, and its scale's title is a whole question.
const nameOf = ({ logTypeIdentifier, subtitle, title }: StandardQuestion) =>
  logTypeIdentifier === 'HEALTH_TODAY' ? 'Health today' : wordingOf(subtitle ?? title)

function levelsOf(step: Step) {
  const options = 'answersList' in step ? step.answersList : []
  return new Map(
    options.map(({ value, label }) => [value, label ? wordingOf(label) : String(value)]),
  )
}

/** The log types of the standard questionnaires, by their identifiers. */
export const questionTypes = new Map(
  Object.entries(supportedQuestionnaires)
    .flatMap(([questionnaireType, scheme]) =>
      scheme.flatMap((step) => ('question' in step ? [{ questionnaireType, step }] : [])),
    )
    .map(({ questionnaireType, step }, place) => [
      step.question.logTypeIdentifier,
      {
        questionnaireType,
        logTypeId: FIRST_LOG_TYPE_ID + place,
        name: nameOf(step.question),
        levels: levelsOf(step),
      },
    ]),
)
