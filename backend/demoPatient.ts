import type { Account } from './state'

/** A patient who has all that the signed-in app asks for before it opens. */
export const createDemoPatient = (): Account => ({
  id: 1,
  password: 'Ostiva-demo-1',
  phoneNumberVerified: true,
  passwordExpireDate: '2099-01-01T00:00:00Z',
  record: {
    email: 'demo@example.org',
    firstName: 'Maya',
    lastName: 'Bennett',
    phoneNumber: '+447700900123',
    emailVerified: true,
    userRole: 'PATIENT',
    territory: { code: 'UK_IRE' },
    timezone: 'Europe/London',
    dateCreated: '2026-03-02T09:30:00Z',
    dob: '1971-05-14',
    gender: 'FEMALE',
    ethnicity: '',
    signupCancerStage: 'STAGE_2',
    signupCancerTypes: ['BREAST'],
    signupActiveTreatments: ['CHEMOTHERAPY'],
    weeklyEmailConsent: true,
    marketingConsent: false,
    disableFreeText: false,
    disableNotes: {},
    flags: [],
    temperatureUnit: 'celsius',
    weightUnit: 'kilograms',
    projects: [],
  },
})
