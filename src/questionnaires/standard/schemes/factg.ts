import type { QuestionnaireScheme } from '../types'
import { answeredBy, optionsOf, questionsOf } from './steps'

const texts = 'app.questionnaire.FACTG'

const logTypes = [
  '1_LACK_OF_ENERGY',
  '2_NAUSEA',
  '3_TROUBLE_MEETING_FAMILY_NEEDS',
  '4_PAIN',
  '5_SIDE_EFFECTS',
  '6_FEELING_ILL',
  '7_SPEND_TIME_IN_BED',
] as const

const FACTGAnswers = optionsOf([
  `${texts}.answers.notAtAll`,
  `${texts}.answers.aLittle`,
  `${texts}.answers.somewhat`,
  `${texts}.answers.quiteABit`,
  `${texts}.answers.veryMuch`,
])

const questions = questionsOf(logTypes, (logType) => `${texts}.questions.${logType}.title_html`)

export const FACTGQuestionnaireScheme: QuestionnaireScheme = [
  { kind: 'takePart', subtitle: `${texts}.takePart.subtitle` },
  {
    kind: 'welcome',
    logo: 'leaf',
    title: `${texts}.welcome.title`,
    instructions: [
      `${texts}.welcome.description.first`,
      `${texts}.welcome.description.second_html`,
    ],
    notice: `${texts}.welcome.copyright`,
  },
  ...questions.map(answeredBy(FACTGAnswers)),
]
