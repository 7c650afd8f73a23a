import type { Texts } from '../merge'
import { enGB } from './enGB'
import { enUS } from './enUS'

// The texts of each section, and those that en-US words differently or adds.
// Whoever adds a text counts it here; any other change of a number is a lost or a misplaced text.
const sections = {
  drawer: [11, 0],
  forceUpdate: [4, 0],
  downTime: [6, 0],
  androidExactAlarmModal: [6, 0],
  articles: [48, 2],
  chats: [197, 12],
  common: [132, 0],
  completeProfile: [13, 5],
  courses: [32, 2],
  dashboard: [111, 6],
  feedback: [6, 1],
  contactUs: [11, 0],
  fitbit: [4, 0],
  general: [45, 0],
  login: [85, 8],
  logs: [295, 13],
  mycare: [600, 18],
  onboarding: [61, 1],
  programmes: [32, 1],
  questionnaire: [238, 2],
  reports: [130, 0],
  settings: [117, 0],
  tutorial: [17, 0],
}

const placeholders = `activity amount amountOfEvents amountOfSteps author average averageDuration
  averageScoreValue biometricType biometryName biometryType chatName completedEvents contact count
  courseName currentStep cycleNumber date dayOfStudy days daysCycle daysOff daysOn diastolic dosage
  email endCycle endDate grade item latestLog length location log logName logsNumber maintenanceUntil
  maximumTemperature maxLength medication medicationName minimumTemperature minutes name note notes
  numberOfQuestions other patientsNumber period phoneNumberEnd placeholder postfix programName
  progress project provider query questionnaireName questionNumber reason remaining restOfTheSentence
  startDate steps stepsProvider symptom symptomName symptomsCount systolic takenDays tense time
  timeframe times timestamp timezone type unit userDetail userFirstName userName validationValue value
  version weekDays supportMailbox dataProtectionMailbox sampleEmail`.split(/\s+/)

const innermostSpan = /<(b|u|ri|green|danger|style1|style2)>([^<>]*)<\/\1>/

const textsOf = (group: Texts, path = ''): [string, string][] =>
  Object.entries(group).flatMap(([name, member]) =>
    typeof member === 'object' ? textsOf(member, `${path}${name}.`) : [[`${path}${name}`, member]],
  )

const groupsOf = (group: Texts, path = ''): [string, Texts][] =>
  Object.entries(group).flatMap(([name, member]) =>
    typeof member === 'object'
      ? [[`${path}${name}`, member], ...groupsOf(member, `${path}${name}.`)]
      : [],
  )

const withoutPlaceholders = (text: string) =>
  text.replace(/{{(\w+)}}/g, (whole, name) => (placeholders.includes(name) ? '' : whole))

function isMarkup(text: string) {
  let rest = withoutPlaceholders(text)
  const tags = rest.match(/<\w+>/g) ?? []
  while (innermostSpan.test(rest)) rest = rest.replace(innermostSpan, '$2')
  return !/[<>{}]/.test(rest) && new Set(tags).size === tags.length
}

const isPlain = (text: string) => !/{{|}}|<\/?\w+>/.test(withoutPlaceholders(text))

const isSound = ([key, text]: [string, string]) =>
  typeof text === 'string' &&
  text.trim() !== '' &&
  (key.includes('_html') ? isMarkup(text) : isPlain(text))

const lacksCountForm = ([, forms]: [string, Texts]) =>
  ('one' in forms || 'zero' in forms) && !('one' in forms && 'other' in forms)

test('no text is lost or added unseen, in either language', () => {
  const british = new Map(textsOf(enGB.app))
  const counts = Object.entries(enUS.app).map(([section, texts]) => {
    const american = textsOf(texts as Texts, `${section}.`)
    const differing = american.filter(([key, text]) => british.get(key) !== text)
    const known = american.filter(([key]) => british.has(key))
    return [section, [known.length, differing.length]]
  })
  expect(Object.fromEntries(counts)).toEqual(sections)

  const onlyAmerican = textsOf(enUS).filter(([key]) => !british.has(key.replace('app.', '')))
  expect(onlyAmerican.map(([key]) => key)).toEqual([
    'app.completeProfile.carerWarning.title',
    'app.completeProfile.carerWarning.subtitle',
    'app.completeProfile.carerWarning.proceed',
  ])
})

test.each([
  ['en-GB', enGB],
  ['en-US', enUS],
])('every text of %s can be drawn', (_, catalogue) => {
  expect(textsOf(catalogue).filter((text) => !isSound(text))).toEqual([])
  expect(groupsOf(catalogue).filter(lacksCountForm)).toEqual([])
})
