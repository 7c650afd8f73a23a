import { array, constant, oneof, subarray, tuple } from 'fast-check'
import type { Arbitrary } from 'fast-check'

import { MINUTE } from '@/core/time/durations'
import { crashReporting } from '@/platform/crashReporting'
import { hospitalVisits } from '@backend/questionnaires/specs'
import type { Control } from '@e2e/support/Control'
import { leftBySignIn } from '@e2e/support/signedInPhone'
import { forgetEverything, secrets, storedItems } from '@test/phoneServices'
import { takePhoneTo } from '@test/phoneZone'
import { connectStandIn } from '@walks/support/standIn'
import { appointments } from './deeds/appointments'
import { courses } from './deeds/courses'
import { doses } from './deeds/doses'
import { elsewhere } from './deeds/elsewhere'
import { groups } from './deeds/groups'
import { journeys } from './deeds/journeys'
import { medicines } from './deeds/medicines'
import { questionnaires } from './deeds/questionnaires'
import { readings } from './deeds/readings'
import { reminders } from './deeds/reminders'
import { sessions } from './deeds/sessions'
import { surroundings } from './deeds/surroundings'
import { Line } from './line'
import { Patient } from './patient'
import { email, START, ZONE } from './records'

const deeds = {
  ...readings,
  ...doses,
  ...groups,
  ...medicines,
  ...appointments,
  ...courses,
  ...journeys,
  ...questionnaires,
  ...elsewhere,
  ...reminders,
  ...sessions,
  ...surroundings,
}
type Deed = keyof typeof deeds
/** What happens, one deed after the other, each with its value. */
export type Story = [Deed, unknown?][]

const aMedicine = {
  dosage: '20',
  dosageUnit: 'mg',
  howToTake: 'WITH_FOOD',
  startDate: '2026-06-10',
  timezone: ZONE,
}
const plan = [
  ...['Letrozole', 'Omeprazole', 'Senna'].map((name) => ({
    ...aMedicine,
    name,
    frequency: 'DAILY',
    schedule: { times: ['08:00', '20:00'] },
  })),
  { ...aMedicine, name: 'Morphine', frequency: 'AS_NEEDED' },
]

const events = ['first', 'second'].map((questionnaireUserEventId) => ({
  questionnaireUserEventId,
  questionnaireType: hospitalVisits.title,
  questionnaireTypeId: hospitalVisits.id,
  date: '2026-06-17T00:00:00.000Z',
  responseWindow: 60,
}))

async function leaveOnPhone(control: Control) {
  forgetEverything()
  const left = await leftBySignIn(control, email)
  for (const [key, text] of Object.entries(left.records)) storedItems.set(key, text)
  for (const [key, text] of Object.entries(left.secrets)) secrets.set(key, text)
}

async function aPatient() {
  jest.useFakeTimers({
    now: START,
    doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'performance'],
  })
  takePhoneTo(ZONE)
  jest.spyOn(crashReporting, 'captureException').mockImplementation()
  const control = connectStandIn({ time: START, zone: ZONE })
  for (const medicine of plan) await control.sendAs(email, 'POST', 'api/v1/medications', medicine)
  for (const event of events) await control.send('POST', `questionnaire-events/${email}`, event)
  await leaveOnPhone(control)
  const patient = new Patient(new Line(), control)
  await patient.opensPhone()
  return patient
}

/** Lets a story happen to a patient with a new phone. Throws if anything is lost or wrong. */
export async function play(story: Story) {
  const patient = await aPatient()
  try {
    for (const [deed, given] of story) {
      await patient.waits(MINUTE)
      await deeds[deed].happens(patient, given)
    }
  } finally {
    await patient.phone.end()
    jest.clearAllMocks()
  }
}

const aStepOf = (deed: Deed) => tuple(constant(deed), deeds[deed].given)

/** Each story uses only some of the deeds, so that rare ones meet more often. */
export const aStory: Arbitrary<Story> = subarray(Object.keys(deeds) as Deed[], {
  minLength: 3,
}).chain((some) => array(oneof(...some.map(aStepOf)), { maxLength: 40, size: 'max' }))
