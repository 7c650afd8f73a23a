import type { QuestionnaireScheme, QuestionStep, SeverityDegree } from '../types'
import { optionsOf } from './steps'

const texts = 'app.questionnaire.EQ5D'

export const HEALTH_TODAY = 'HEALTH_TODAY'

const dimensions = [
  [1, 'MOBILITY'],
  [2, 'SELF_CARE'],
  [3, 'USUAL_ACTIVITIES'],
  [4, 'PAIN_DISCOMFORT'],
  [5, 'ANXIETY_DEPRESSION'],
] as const

const levels = ['One', 'Two', 'Three', 'Four', 'Five'] as const

const dimensionStep = ([index, logTypeIdentifier]: (typeof dimensions)[number]): QuestionStep => ({
  kind: 'question',
  question: { index, logTypeIdentifier, title: `${texts}.questions.${logTypeIdentifier}.title` },
  answersList: optionsOf(
    levels.map((level) => `${texts}.answers.question${index}.severity${level}` as const),
  ),
})

const severityDegrees: SeverityDegree[] = [
  { from: 91, to: 100, text: `${texts}.questions.HEALTH_TODAY.severity.best` },
  ...[90, 80, 70, 60, 50, 40, 30, 20].map((to) => ({ from: to - 9, to })),
  { from: 0, to: 10, text: `${texts}.questions.HEALTH_TODAY.severity.worst` },
]

export const EQ5DQuestionnaireScheme: QuestionnaireScheme = [
  { kind: 'takePart', subtitle: `${texts}.takePart.subtitle` },
  {
    kind: 'welcome',
    title: `${texts}.welcome.title`,
    instructions: [`${texts}.welcome.description.first_html`],
    notice: `${texts}.welcome.copyright`,
  },
  ...dimensions.map(dimensionStep),
  { kind: 'healthTodayDescription' },
  {
    kind: 'healthToday',
    question: {
      index: 6,
      logTypeIdentifier: HEALTH_TODAY,
      title: `${texts}.questions.HEALTH_TODAY.title`,
      severityDegrees,
    },
  },
]
