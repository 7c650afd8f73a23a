import { toInstant } from '@/core/time/instants'
import { formatScheduleEvents } from '@/schedule/events/items'
import { aDose, anAppointment, answersTo, aQuestionnaire } from '@test/scheduleRecords'
import { isStillTrue } from './shownReminders'

const MONDAY = '2026-06-15'
const YESTERDAY = '2026-06-16'
const TODAY = '2026-06-17'
const TOMORROW = '2026-06-18'

const LOGGED = { status: 'LOGGED' } as const
const revoked = { dateConsentRevoked: toInstant(`${TODAY}T07:00`) }
const answered = { logs: answersTo('abcdef', `${TODAY}T08:00`) }

const events = formatScheduleEvents({
  constants: { medicationHowToTakeMethods: [] },
  medication_events: [
    aDose('monday', `${MONDAY}T22:00`),
    aDose('lastNight', `${YESTERDAY}T22:00`),
    aDose('takenLastNight', `${YESTERDAY}T22:00`, LOGGED),
    aDose('open', `${TODAY}T08:00`),
    aDose('taken', `${TODAY}T08:00`, LOGGED),
    aDose('late', `${TODAY}T23:30`),
    aDose('skipped', `${TODAY}T08:00`, { status: 'SKIPPED' }),
  ],
  appointments: [
    anAppointment('yesterday', `${YESTERDAY}T14:00`),
    anAppointment('today', `${TODAY}T11:00`),
    anAppointment('attended', `${TODAY}T11:00`, LOGGED),
    anAppointment('night', `${TOMORROW}T01:00`),
  ],
  questionnaire_events: [
    aQuestionnaire('open', YESTERDAY),
    aQuestionnaire('answered', YESTERDAY, answered),
    aQuestionnaire('over', YESTERDAY, { responseWindow: 1 }),
    aQuestionnaire('revoked', YESTERDAY, revoked),
  ],
})

test.each([
  ['medication-open', `${TODAY}T08:00`, true],
  ['medication-taken', `${TODAY}T08:00`, false],
  ['medication-skipped', `${TODAY}T08:00`, false],
  ['medication-open', `${TODAY}T08:15`, true],
  ['medication-open', `${TODAY}T07:00`, true],
  ['medication-late', `${TODAY}T22:00`, false],
  ['medication-deleted', `${TODAY}T08:00`, false],
  ['medication-lastNight', `${YESTERDAY}T22:00`, true],
  ['medication-lastNight', `${YESTERDAY}T21:00`, true],
  ['medication-takenLastNight', `${YESTERDAY}T22:00`, false],
  ['medication-notFetched', `${YESTERDAY}T22:00`, true],
  ['medication-monday', `${MONDAY}T22:00`, false],

  ['questionnaire-open', `${YESTERDAY}T10:30`, true],
  ['questionnaire-answered', `${YESTERDAY}T10:30`, false],
  ['questionnaire-over', `${YESTERDAY}T10:30`, false],
  ['questionnaire-revoked', `${YESTERDAY}T10:30`, false],
  ['questionnaire-deleted', `${TODAY}T10:30`, false],

  ['appointment-today', `${TODAY}T08:50`, true],
  ['appointment-today', `${TODAY}T07:50`, false],
  ['appointment-attended', `${TODAY}T08:50`, false],
  ['appointment-night', `${TODAY}T22:50`, true],
  ['appointment-yesterday', `${YESTERDAY}T11:50`, false],

  ['reminder-symptoms', `${TODAY}T19:00`, true],
  ['reminder-symptoms', `${YESTERDAY}T19:00`, false],
])('once today is fetched, the reminder of %s at %s is still true: %s', (item, time, expected) => {
  const known = { events, toldDays: [TODAY] }
  const now = new Date(`${TODAY}T23:00`)
  expect(isStillTrue(`${item}-${toInstant(time)}`, known, now)).toBe(expected)
})
