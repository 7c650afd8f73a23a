import { screen } from '@testing-library/react-native'

import { Route } from '@/core/navigation/routes'
import { patients } from '@backend/accounts/patients'
import { programmes } from '@backend/programmes/programmes'
import type { Control } from '@e2e/support/Control'
import {
  arriveAt,
  goTo,
  press,
  pressFirst,
  pressTestId,
  see,
  type,
  wait,
} from '@walks/support/person'
import { walk } from '@walks/support/walk'

type Entry = Record<string, unknown>

const isEntry = (value: unknown): value is Entry =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

const isId = (name: string) => /(id|identifier|key|slug|cancerType)$/i.test(name)

/** A copy with ids of its own: two entries of one id would be another fault. */
const anotherOne = (entry: Entry, number: number): Entry =>
  Object.fromEntries(
    Object.entries(entry).map(([name, value]) => {
      if (isEntry(value)) return [name, anotherOne(value, number)]
      if (!isId(name)) return [name, value]
      return [name, typeof value === 'number' ? value + 1000 * (number + 1) : `${value}-${number}`]
    }),
  )

/** A copy for each field, which it lacks, and one for each type, which is empty. */
function brokenCopiesOf(entry: unknown) {
  if (!isEntry(entry)) return [{}, 99]
  const names = Object.keys(entry)
  return [
    ...names.map((name) => ({ [name]: null })),
    ...names.filter((name) => /type$/i.test(name)).map((name) => ({ [name]: '' })),
  ].map((broken, number) => ({ ...anotherOne(entry, number), ...broken }))
}

function withBrokenEntries(answer: unknown): unknown {
  if (Array.isArray(answer)) {
    if (answer.length === 0) return answer
    return [null, ...answer.map(withBrokenEntries), ...brokenCopiesOf(answer[0])]
  }
  if (!isEntry(answer)) return answer
  return Object.fromEntries(
    Object.entries(answer).map(([name, value]) => [name, withBrokenEntries(value)]),
  )
}

const hasEntries = (answer: unknown): boolean =>
  Array.isArray(answer)
    ? answer.length > 0
    : isEntry(answer) && Object.values(answer).some(hasEntries)

const broken = new Set<string>()
function breakAnswer(answer: unknown, path: string) {
  if (hasEntries(answer)) broken.add(path.replace('/api/v1/', ''))
  return withBrokenEntries(answer)
}

/** All that the screen has of the sound entries comes a moment after the first of it. */
async function seeSound(text: string | RegExp) {
  await see(text)
  await wait()
  expect(screen.queryByText(/^Sorry, there was an error/)).toBeNull()
}

const DEMO = patients.demo.email
const newsAndInvitation = async (control: Control) => {
  await control.send('POST', `messages/${DEMO}`, [{ id: '1', content: 'What is new' }])
  await control.send('POST', `invitations/${DEMO}`, { programId: programmes.livingWell.programId })
}

const answersWithLists = [
  'articles',
  'cancers/list',
  'content/list/calm-course',
  'current',
  'current/appointments',
  'current/feed',
  'current/feed/projects',
  'current/logs',
  'current/logs/recent-symptoms',
  'current/logs/recent-types',
  'current/medications',
  'current/notifications',
  'current/questionnaires',
  'current/schedule',
  'current/unconsented-projects',
  'logs/favourite',
  'logs/types',
  'medication-events/skip-reasons',
  'medications-autosuggest',
  'medications/how-to-take',
  'questionnaires/types/weekly-check-in',
  'reports',
  'reports/2026-06-13',
  'user/messages',
]

walk(
  'broken entries among the sound ones of every answer take no screen away',
  async () => {
    await seeSound('Good Morning, Maya!')
    await goTo(Route.ChatBot)
    await seeSound('What is new')

    await goTo(Route.DailySchedule)
    await seeSound('Capecitabine')
    await pressFirst(/Weekly check-in/)
    await seeSound('Start')
    await goTo(Route.ManageSchedule)
    await press(/Colecalciferol/)
    await seeSound('More details')
    await goTo(Route.AllTMA, { contentType: 'appointments' })
    await seeSound('Scan')

    await goTo(Route.ReportsRoot)
    await seeSound('Nausea')
    await pressTestId('day-2026-06-13')
    await seeSound('Your average feeling of coping')
    await goTo(Route.ReportsSleepDetails)
    await seeSound('17 Jun 2026')

    await goTo(Route.SelectSymptom)
    await seeSound('Nausea')
    await goTo(Route.SelectActivity)
    await seeSound('Tai chi')

    await goTo(Route.Articles)
    await seeSound('Questions worth asking')
    await goTo(Route.CoursesAll)
    await pressFirst(/^Twelve days of calm/)
    await arriveAt(Route.CoursesAllSteps)
    await seeSound('One slow breath')

    await goTo(Route.SettingsRoot)
    await pressFirst('Wellbeing Study')
    await seeSound('Program Materials')
    await goTo(Route.SettingsAllQuestionnaires)
    await seeSound('EQ5D, 20 May 2026')
    await goTo(Route.SettingsCancerAndPersonalDetails)
    await seeSound('Breast')

    await goTo(Route.SelectMedication)
    await type('Search medications', 'Temozolomide')
    await seeSound('Temozolomide')
    expect([...broken].sort()).toEqual(expect.arrayContaining(answersWithLists))
  },
  {
    signedInAs: 'demo',
    changeAnswer: breakAnswer,
    withMistake: /displayMedication was empty/,
    prepare: newsAndInvitation,
  },
)
