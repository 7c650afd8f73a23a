import type { QuestionnaireScheme, QuestionStep, StandardQuestion } from '../types'
import { answeredBy, optionsOf, questionsOf } from './steps'

const texts = 'app.questionnaire.QLQC30'

const logTypes = [
  '1_TROUBLE_DOING_STRENUOUS_ACTIVITIES',
  '2_TROUBLE_TAKING_LONG_WALK',
  '3_TROUBLE_TAKING_SHORT_WALK',
  '4_NEED_STAYING_IN_BED',
  '5_NEED_HELP_WITH_EATING_DRESSING_WASHING_TOILET',
  '6_LIMITED_WORK_OR_DAILY_ACTIVITIES',
  '7_LIMITED_PURSUING_HOBBIES_OR_ACTIVITIES',
  '8_SHORT_OF_BREATH',
  '9_PAIN',
  '10_NEED_TO_REST',
  '11_TROUBLE_SLEEPING',
  '12_FELT_WEAK',
  '13_LACK_OF_APPETITE',
  '14_FELT_NAUSEATED',
  '15_VOMITED',
  '16_CONSTIPATED',
  '17_DIARRHOEA',
  '18_TIRED',
  '19_PAIN_WITH_DAILY_ACTIVITIES',
  '20_DIFFICULTY_CONCENTRATING',
  '21_FEEL_TENSE',
  '22_WORRYING',
  '23_FEEL_IRRITABLE',
  '24_FEEL_DEPRESSED',
  '25_DIFFICULTY_REMEMBERING',
  '26_FAMILY_LIFE_DISTURB',
  '27_SOCIAL_ACTIVITIES_DISTURB',
  '28_FINANCIAL_DIFFICULTIES',
  '29_OVERALL_HEALTH_RATE',
  '30_OVERALL_QUALITY_OF_LIFE_RATE',
] as const

const QLQC30Answers = optionsOf([
  `${texts}.answers.notAtAll`,
  `${texts}.answers.aLittle`,
  `${texts}.answers.quiteABit`,
  `${texts}.answers.veryMuch`,
])

const QLQC30LastGradeAnswers = optionsOf([
  `${texts}.grades.veryPoor`,
  ...Array.from({ length: 5 }, () => undefined),
  `${texts}.grades.excellent`,
])

const questions = questionsOf(logTypes, (logType) => `${texts}.questions.${logType}.title_html`)

const numbers = (first: number, last: number) => questions.slice(first - 1, last)

const inGeneral = answeredBy(QLQC30Answers)

const ofPastWeek = (question: StandardQuestion) =>
  inGeneral({ ...question, title: `${texts}.questions.pastWeek_html`, subtitle: question.title })

const graded = (question: StandardQuestion): QuestionStep => ({
  kind: 'gradedQuestion',
  question: {
    ...question,
    title: `${texts}.questions.lastQuestionsTitle`,
    subtitle: question.title,
  },
  answersList: QLQC30LastGradeAnswers,
})

export const QLQC30QuestionnaireScheme: QuestionnaireScheme = [
  { kind: 'takePart', subtitle: `${texts}.takePart.subtitle` },
  {
    kind: 'welcome',
    logo: 'waves',
    title: `${texts}.welcome.title`,
    instructions: [`${texts}.welcome.description.first`, `${texts}.welcome.description.second`],
    notice: `${texts}.welcome.copyright`,
  },
  ...numbers(1, 5).map(inGeneral),
  { kind: 'info', title: `${texts}.infoSteps.pastWeek_html` },
  ...numbers(6, 15).map(ofPastWeek),
  { kind: 'info', title: `${texts}.infoSteps.middle` },
  ...numbers(16, 28).map(ofPastWeek),
  { kind: 'info', title: `${texts}.infoSteps.end` },
  ...numbers(29, 30).map(graded),
]
