import { availableCourses, demoCourseFlags } from '@backend/content/courses'
import type { Account } from '@backend/core/state'
import { membershipOf, programmes } from '@backend/programmes/programmes'

const PASSWORD = 'Ostiva-demo-1'
/** When a fresh password expires. */
export const NEVER = '2099-01-01T00:00:00Z'

/** The patients with whom the stand-in starts. */
export const patients = {
  demo: { email: 'demo@example.org', password: PASSWORD },
  heavy: { email: 'heavy@example.org', password: PASSWORD },
  empty: { email: 'new@example.org', password: PASSWORD },
}

/** A patient who has all that the signed-in app asks for before it opens. */
export const createDemoPatient = (timezone = 'Europe/London'): Account => ({
  id: 1,
  past: 'demo',
  password: PASSWORD,
  phoneNumberVerified: true,
  passwordExpireDate: NEVER,
  record: {
    email: patients.demo.email,
    firstName: 'Maya',
    lastName: 'Bennett',
    phoneNumber: '+447700900123',
    emailVerified: true,
    userRole: 'PATIENT',
    territory: { code: 'UK_IRE' },
    timezone,
    dateCreated: '2026-03-02T09:30:00Z',
    dob: '1971-05-14',
    gender: 'FEMALE',
    ethnicity: '',
    signupCancerStage: 'STAGE_2',
    signupCancerTypes: ['BREAST'],
    cancerTypes: [{ cancerType: 'BREAST', diagnosisDate: '2026-01-15', cancerStage: 'STAGE_2' }],
    signupActiveTreatments: ['CHEMOTHERAPY'],
    weeklyEmailConsent: true,
    marketingConsent: false,
    disableFreeText: false,
    disableNotes: {},
    flags: demoCourseFlags,
    availableCourses,
    temperatureUnit: 'celsius',
    weightUnit: 'kilograms',
    projects: [membershipOf(programmes.wellbeing, '2026-03-09T11:00:00Z')],
  },
})

/** A patient who has given a diagnosis, and has neither a care plan nor logs. */
export function createEmptyPatient(timezone: string): Account {
  const demo = createDemoPatient(timezone)
  const person = {
    email: patients.empty.email,
    firstName: 'Tom',
    lastName: 'Okafor',
    gender: 'MALE',
  } as const
  const cancerTypes = [{ cancerType: 'LUNG', cancerStage: 'STAGE_2' }]
  const diagnosis = { signupCancerTypes: ['LUNG'], cancerTypes, signupActiveTreatments: [] }
  return {
    ...demo,
    id: 2,
    past: 'empty',
    record: { ...demo.record, ...person, ...diagnosis, projects: [], flags: [] },
  }
}

/** A patient with a year of illness behind her, for `npm run measure`. */
export function createHeavyPatient(timezone: string): Account {
  const demo = createDemoPatient(timezone)
  const person = { email: patients.heavy.email, firstName: 'Ruth', lastName: 'Lindqvist' }
  return { ...demo, id: 3, past: 'heavy', record: { ...demo.record, ...person } }
}
