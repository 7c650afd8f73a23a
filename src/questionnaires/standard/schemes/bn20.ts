import type { QuestionnaireScheme } from '../types'
import { answeredBy, optionsOf, questionsOf } from './steps'

const texts = 'app.questionnaire.BN20'

/** BN20 is numbered as the continuation of QLQ-C30. */
const BN20_QUESTIONS_TOTAL_OFFSET = 30

// The backend spells "WEAKENSS" so.
const logTypes = [
  '1_UNCERTAIN_FUTURE',
  '2_SETBACKS_CONDITION',
  '3_DISRUPTION_FAMILY',
  '4_HEADACHES',
  '5_OUTLOOK_FUTURE',
  '6_DOUBLE_VISION',
  '7_BLURRED_VISION',
  '8_DIFFICULTY_READING_VISION',
  '9_SEIZURES',
  '10_WEAKNESS_SIDE',
  '11_FINDING_WORDS',
  '12_DIFFICULTY_SPEAKING',
  '13_COMMUNICATING_THOUGHTS',
  '14_DROWSY_DAYTIME',
  '15_TROUBLE_COORDINATION',
  '16_HAIRLOSS_BOTHER',
  '17_ITCHY_SKIN_BOTHER',
  '18_WEAKENSS_LEGS',
  '19_UNSTEADY_FEET',
  '20_TROUBLE_BLADDER',
] as const

const BN20Answers = optionsOf([
  `${texts}.answers.notAtAll`,
  `${texts}.answers.aLittle`,
  `${texts}.answers.quiteABit`,
  `${texts}.answers.veryMuch`,
])

const questions = questionsOf(
  logTypes,
  (logType) => `${texts}.questions.${logType}.title`,
  BN20_QUESTIONS_TOTAL_OFFSET + 1,
)

export const BN20QuestionnaireScheme: QuestionnaireScheme = [
  { kind: 'takePart', subtitle: `${texts}.takePart.subtitle` },
  {
    kind: 'welcome',
    logo: 'waves',
    title: `${texts}.welcome.title`,
    instructions: [`${texts}.welcome.description.first`, `${texts}.welcome.description.second`],
    notice: `${texts}.welcome.copyright`,
  },
  ...questions.map(answeredBy(BN20Answers)),
]
