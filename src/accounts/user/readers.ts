import type { AvailableCourses } from '@/content/courses/types'
import {
  asGiven,
  boolean,
  date,
  listOf,
  mapOf,
  number,
  only,
  record,
  text,
  word,
} from '@/core/reading/readers'
import type { CurrentUserRecord, UserFlag, UserProject } from './types'

export const aProject = record<UserProject>(
  { projectId: word },
  {
    name: text,
    status: text,
    consentGiven: boolean,
    dateConsentGiven: date,
    projectPeriod: number,
    imageUrl: text,
    imageThumbnailUrl: text,
    disclaimer: text,
    consentMessage: text,
  },
)

// One a day for a year. The card of a course draws each of them.
const MOST_STEPS = 365
export const numberOfSteps = only(number, (steps) => steps <= MOST_STEPS)

export const availableCourses = mapOf(
  record<AvailableCourses[string]>(
    { content: word, number_of_steps: numberOfSteps },
    { name: text },
  ),
)

export const anAccount = record<CurrentUserRecord>(
  { email: word },
  {
    firstName: text,
    lastName: text,
    phoneNumber: text,
    emailVerified: boolean,
    userRole: text,
    territory: record({ code: text }),
    timezone: text,
    dateCreated: date,
    dob: date,
    gender: text,
    ethnicity: text,
    signupCancerStage: text,
    signupCancerTypes: listOf(text),
    signupActiveTreatments: listOf(text),
    cancerTypes: listOf(asGiven),
    weeklyEmailConsent: boolean,
    marketingConsent: boolean,
    disableFreeText: boolean,
    disableNotes: mapOf(boolean),
    flags: listOf(asGiven<UserFlag>),
    availableCourses,
    temperatureUnit: text,
    weightUnit: text,
    projects: listOf(aProject),
  },
)
